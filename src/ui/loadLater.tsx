import { useEffect, useState, type ComponentType, type ReactNode } from 'react';

/**
 * A component whose code loads when it is first drawn. React's own `lazy` shows what waits in its place
 * for at least 300 ms, even where the code is there at once, as on phones.
 */
export function loadLater<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  waiting?: ReactNode,
): ComponentType<Props> {
  let Loaded: ComponentType<Props> | undefined;

  return function LoadLater(props: Props) {
    const [result, setResult] = useState<{ failure?: unknown }>({});
    useEffect(() => {
      if (Loaded) return;
      load().then(
        (component) => {
          Loaded = component;
          setResult({});
        },
        (failure) => setResult({ failure }),
      );
    }, []);

    if (result.failure) throw result.failure;
    return Loaded ? <Loaded {...props} /> : waiting;
  };
}
