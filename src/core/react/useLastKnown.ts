import { useState } from 'react';

/**
 * The value, or what it was while it is missing. For forms: what is being fetched again, or can't be
 * just now, must not close them under the engineer's hands.
 */
export function useLastKnown<Value>(value: Value | undefined) {
  const [known, setKnown] = useState(() => value);
  if (value !== undefined && value !== known) setKnown(() => value);
  return value ?? known;
}
