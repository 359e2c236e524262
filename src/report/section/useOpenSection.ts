import { useState } from 'react';
import { useKeptForm } from '@/core/forms/useKeptForm';
import type { Values } from '../sheet/report';

export type OpenSection = {
  name: string;
  /** In a repeating section: the item's, or a new one. */
  itemKey?: string;
  /** What was on its form when the phone ended the app, behind the camera perhaps. */
  typed?: Values;
};

/** Which section of a page is open, also where the phone has ended the app meanwhile. */
export function useOpenSection(keptAs: string) {
  const kept = useKeptForm<OpenSection>(keptAs);
  // Null: closed, whatever the phone has kept.
  const [chosen, setChosen] = useState<OpenSection | null>();
  const opened = chosen === undefined ? kept?.values : (chosen ?? undefined);
  return [opened, setChosen, () => setChosen(null)] as const;
}
