import { useEffect, useState } from 'react';
import { useUpdatingRef } from '../react/hooks';

/** Calls back once, so long after the component has shown, with what it knows by then. */
export function useTimeout(callback: () => void, delayMs: number) {
  const latest = useUpdatingRef(callback);
  useEffect(() => {
    const timer = setTimeout(() => latest.current(), delayMs);
    return () => clearTimeout(timer);
  }, [latest, delayMs]);
}

/** Calls back again and again while the component is there. */
export function useInterval(callback: () => void, periodMs: number) {
  const latest = useUpdatingRef(callback);
  useEffect(() => {
    const timer = setInterval(() => latest.current(), periodMs);
    return () => clearInterval(timer);
  }, [latest, periodMs]);
}

/**
 * Returns a caller that runs the function once its calls have paused for so long, with the last call's
 * arguments. `cancel` drops what still waits; so does leaving the screen.
 */
export function useDebounce<Args extends unknown[]>(run: (...args: Args) => void, waitMs: number) {
  const latest = useUpdatingRef(run);
  const [caller] = useState(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const cancel = () => clearTimeout(timer);
    const call = (...args: Args) => {
      cancel();
      timer = setTimeout(() => latest.current(...args), waitMs);
    };
    return Object.assign(call, { cancel });
  });

  useEffect(() => caller.cancel, [caller]);
  return caller;
}
