import { equal } from '@wry/equality';
import { useCallback, useRef, useState } from 'react';
import { useUpdatingRef } from '../react/useUpdatingRef';
import { useGoBackConfirmation } from '../navigation/useGoBackConfirmation';

/**
 * What an editor holds: what was, what is, and the question before changes are left behind.
 * `saved` makes what is now what was, so that leaving asks no more.
 */
export function useDraft<Value extends object>(initial: Value) {
  const [value, setValue] = useState(initial);
  const was = useRef(initial);
  const latest = useUpdatingRef(value);
  const isChanged = () => !equal(was.current, latest.current);
  useGoBackConfirmation(isChanged);

  const change = useCallback(
    (patch: Partial<Value>) => setValue((now) => ({ ...now, ...patch })),
    [],
  );
  const saved = useCallback(() => {
    was.current = latest.current;
  }, [latest]);

  return { value, change, saved, isChanged };
}
