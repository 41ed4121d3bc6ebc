import { type ComponentType, lazy, Suspense, useEffect, useState } from 'react';
import { loadSharedScript } from '#/core/sharedScript';
import { Loader } from './Loader';

/** A view that a visitor does not see at once. In the browser its script is fetched when it first shows. */
export function laterView<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): ComponentType<Props> {
  const View = lazy(async () => {
    await loadSharedScript();
    return load();
  });
  return function LaterView(props: Props) {
    return (
      <Suspense fallback={<SlowLoading />}>
        <View {...props} />
      </Suspense>
    );
  };
}

/** Shows that a script is on its way, unless it comes at once. */
export function SlowLoading() {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), 300);
    return () => clearTimeout(timer);
  }, []);
  return isSlow && <Loader isLoading />;
}
