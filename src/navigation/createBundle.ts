import { useEffect, useState } from 'react';

/**
 * Code that loads when something of it is first drawn: a hook that gives nothing until then. React's own
 * `lazy` shows what waits in its place for at least 300 ms, even where the code is there at once.
 */
export function createBundle<Module>(load: () => Promise<Module>) {
  let module: Module | undefined;

  return function useBundle(): Module | undefined {
    const [result, setResult] = useState<{ failure?: unknown }>({});
    useEffect(() => {
      if (module) return;
      load().then(
        (loaded) => {
          module = loaded;
          setResult({});
        },
        (failure) => setResult({ failure }),
      );
    }, []);

    if (result.failure) throw result.failure;
    return module;
  };
}
