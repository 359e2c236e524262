import { useEffect } from 'react';
import { openSheets } from '@/core/stores';
import { noteOpening } from '@/device/presses';

/** For what comes over a screen: a thumb's second press hits neither what opens nor what lay below. */
export function useNoteOpening(isOpen = true) {
  useEffect(() => {
    if (!isOpen) return;
    noteOpening();
    openSheets(openSheets() + 1);
    return () => {
      noteOpening();
      openSheets(openSheets() - 1);
    };
  }, [isOpen]);
}
