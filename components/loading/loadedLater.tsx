import { type ComponentType, useEffect, useState } from 'react';

/**
 * A component whose script is loaded when it is first drawn; `Spare` stands in its place until then. What fails is thrown
 * to the page, and whoever draws it anew loads it again. (React's `lazy` would hold back what has come for 300 ms.)
 */
export function loadedLater<P extends object>(load: () => Promise<ComponentType<P>>, Spare?: ComponentType<P>) {
  let known: ComponentType<P> | undefined;
  return function Later(props: P) {
    const [Loaded, setLoaded] = useState(() => known);
    const [failure, setFailure] = useState<{ error: unknown }>();
    useEffect(() => {
      if (known) return;
      load().then(
        (loaded) => {
          known = loaded;
          setLoaded(() => loaded);
        },
        (error) => setFailure({ error }),
      );
    }, []);
    if (failure) throw failure.error;
    if (Loaded) return <Loaded {...props} />;
    return Spare && <Spare {...props} />;
  };
}
