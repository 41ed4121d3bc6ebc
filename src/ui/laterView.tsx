import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { loadSharedScript } from '#/core/sharedScript';
import { Loader } from './Loader';

/** A view that a visitor does not see at once. In the browser its script is fetched when it first shows. */
export function laterView<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): ComponentType<Props> {
  let ready: ComponentType<Props> | undefined;
  const loadView = async () => {
    await loadSharedScript();
    ready = (await load()).default;
    return ready;
  };
  return function LaterView(props: Props) {
    return (
      <OnceLoaded ready={ready} load={loadView}>
        {(View) => <View {...props} />}
      </OnceLoaded>
    );
  };
}

interface OnceLoadedProps<View> {
  /** The view, when its script has come before. */
  ready?: View;
  load: () => Promise<View>;
  children: (view: View) => ReactNode;
}

/**
 * Draws a view as soon as its script has come. A `Suspense` would leave its place empty for 300 ms at least, the
 * first time.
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

/** Shows that a script is on its way, unless it comes at once. */
function SlowLoading() {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), 300);
    return () => clearTimeout(timer);
  }, []);
  return isSlow && <Loader isLoading />;
}
