import { equal } from '@wry/equality';
import {
  useCallback,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
  type DependencyList,
  type EffectCallback,
} from 'react';

/** Always holds the value of the latest rendering, for timers, listeners and late answers. */
export function useUpdatingRef<T>(value: T) {
  const ref = useRef(value);
  useLayoutEffect(() => {
    ref.current = value;
  });
  return ref;
}

/** Runs when the component first shows. What the effect returns, if it is a function, cleans up. */
export function useEffectOnce(effect: () => unknown) {
  useEffect(() => {
    const cleanUp = effect();
    return typeof cleanUp === 'function' ? () => void cleanUp() : undefined;
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);
}

/** An effect that runs again only when its dependencies hold something else, not merely new objects. */
export function useDeepCompareEffect(effect: EffectCallback, dependencies: DependencyList) {
  const [held, setHeld] = useState(dependencies);
  if (!equal(held, dependencies)) setHeld(dependencies);
  // oxlint-disable-next-line react/exhaustive-deps
  useEffect(effect, [held]);
}

/** For what ends later than the form that began it: whether anybody still sees that. */
export function useIsMounted() {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);
  return isOpen;
}

/**
 * The value, or what it was while it is missing. For forms: what is being fetched again, or can't be
 * just now, must not close them under the engineer's hands.
 */
export function useLastKnown<Value>(value: Value | undefined) {
  const [known, setKnown] = useState(() => value);
  if (value !== undefined && value !== known) setKnown(() => value);
  return value ?? known;
}

/** A yes or no, with what flips it and what sets it. */
export function useToggle(initial = false) {
  const [value, setValue] = useState(initial);
  const toggle = useCallback(() => setValue((current) => !current), []);
  return [value, toggle, setValue] as const;
}
