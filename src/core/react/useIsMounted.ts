import { useEffect, useRef } from 'react';

/** For what ends later than the form that began it: whether anybody still sees that. */
export function useIsMounted() {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);
  return isOpen;
}
