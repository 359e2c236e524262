import { useState } from 'react';
import { formsBeingSaved, toNext } from '@/core/forms/keptForms';

/**
 * Where the phone keeps a new document. On a bad line the one before may still be on its way: that would
 * turn up in the next, and be written over.
 */
export function useFreeKey(wanted: string) {
  const [key] = useState(() => {
    let free = wanted;
    while (formsBeingSaved.has(free)) free = toNext(free);
    return free;
  });
  return key;
}
