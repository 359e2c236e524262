import { equal } from '@wry/equality';
import { useState } from 'react';

/** The value as it was when the menu came into use: what came in later would push the rows from under the thumb. */
export function useHeld<Value>(value: Value, isInUse: boolean) {
  const [held, setHeld] = useState({ value, isInUse });
  if (held.isInUse && isInUse) return held.value;
  if (!equal(held, { value, isInUse })) setHeld({ value, isInUse });
  return value;
}
