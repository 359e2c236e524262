import { useCallback, useState } from 'react';

/** A yes or no, with what flips it and what sets it. */
export function useToggle(initial = false) {
  const [value, setValue] = useState(initial);
  const toggle = useCallback(() => setValue((current) => !current), []);
  return [value, toggle, setValue] as const;
}
