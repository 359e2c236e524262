import { equal } from '@wry/equality';
import { useEffect, useState, type DependencyList, type EffectCallback } from 'react';

/** An effect that runs again only when its dependencies hold something else, not merely new objects. */
export function useDeepCompareEffect(effect: EffectCallback, dependencies: DependencyList) {
  const [held, setHeld] = useState(dependencies);
  if (!equal(held, dependencies)) setHeld(dependencies);
  // oxlint-disable-next-line react/exhaustive-deps
  useEffect(effect, [held]);
}
