import { useEffect } from 'react';
import { useUpdatingRef } from '../react/useUpdatingRef';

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
