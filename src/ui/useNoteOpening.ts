import { useEffect } from 'react';
import { noteOpening } from '@/device/presses';

/** For what comes over a screen: a thumb's second press hits neither what opens nor what lay below. */
export function useNoteOpening(isOpen = true) {
  useEffect(() => {
    if (!isOpen) return;
    noteOpening();
    return noteOpening;
  }, [isOpen]);
}
