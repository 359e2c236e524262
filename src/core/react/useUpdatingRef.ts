import { useLayoutEffect, useRef } from 'react';

/** Always holds the value of the latest rendering, for timers, listeners and late answers. */
export function useUpdatingRef<T>(value: T) {
  const ref = useRef(value);
  useLayoutEffect(() => {
    ref.current = value;
  });
  return ref;
}
