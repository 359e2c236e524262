import { useEffect } from 'react';

/** Runs when the component first shows. What the effect returns, if it is a function, cleans up. */
export function useEffectOnce(effect: () => unknown) {
  useEffect(() => {
    const cleanUp = effect();
    return typeof cleanUp === 'function' ? () => void cleanUp() : undefined;
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);
}
