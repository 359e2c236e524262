import { useEffect, useState } from 'react';

const AGAIN_MS = 3000;

/**
 * Code that loads when something of it is first drawn: a hook that gives nothing until then. React's own
 * `lazy` shows what waits in its place for at least 300 ms, even where the code is there at once.
 */
export function createBundle<Module>(load: () => Promise<Module>) {
  let module: Module | undefined;

  return function useBundle(): Module | undefined {
    const [result, setResult] = useState<{ failure?: unknown }>({});
    useEffect(() => {
      const attempt = () =>
        load().then(
          (loaded) => {
            module = loaded;
            setResult({});
          },
          (failure) => {
            // A browser's bad line is no failure of the app: the code comes later.
            if (failure?.name === 'AsyncRequireError') setTimeout(attempt, AGAIN_MS);
            else setResult({ failure });
          },
        );
      if (!module) void attempt();
    }, []);

    if (result.failure) throw result.failure;
    return module;
  };
}
