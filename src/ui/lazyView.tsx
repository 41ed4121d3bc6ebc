import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { loadSharedScript } from '#/core/sharedScript';
import { Loader } from './Loader';

/** A view that visitors don't see at once. The browser loads its script when it first shows. */
export function lazyView<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): ComponentType<Props> {
  let ready: ComponentType<Props> | undefined;
  const loadView = async () => {
    await loadSharedScript();
    ready = (await load()).default;
    return ready;
  };
  return function LazyView(props: Props) {
    return (
      <OnceLoaded ready={ready} load={loadView}>
        {(View) => <View {...props} />}
      </OnceLoaded>
    );
  };
}

interface OnceLoadedProps<View> {
  /** The view, if its script has already loaded. */
  ready?: View;
  load: () => Promise<View>;
  children: (view: View) => ReactNode;
}

/**
 * Renders a view as soon as its script has loaded. The first time, `Suspense` would leave its place
 * empty for at least 300 ms.
 */
export function OnceLoaded<View>({ ready, load, children }: OnceLoadedProps<View>) {
  const [view, setView] = useState(() => ready);
  useEffect(() => {
    if (view) return;
    load().then(
      (loaded) => setView(() => loaded),
      (failure: unknown) =>
        setView(() => {
          throw failure;
        }),
    );
  }, [view, load]);
  return view ? children(view) : <SlowLoading />;
}

/** Shows the loader, unless the script loads quickly. */
function SlowLoading() {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), 300);
    return () => clearTimeout(timer);
  }, []);
  return isSlow && <Loader isLoading />;
}
