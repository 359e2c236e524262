import { useEffect } from 'react';
import { useNavigation } from '../navigation/useNavigation';
import { useUpdatingRef } from '../react/hooks';
import type { DraftStore } from './draft';

type Form = Pick<DraftStore, 'isSaving' | 'isChanged'> & { storedId?: string };

/**
 * For the form of something new whose answer got lost: once what it has made is found, and nothing was typed since,
 * it goes on as after an answer in time.
 */
export function useFoundMade({ storedId, isSaving, isChanged }: Form, goOn: (id: string) => void) {
  const { rawNavigation } = useNavigation();
  const latest = useUpdatingRef({ isSaving, isChanged, goOn });
  useEffect(() => {
    const { isSaving, isChanged, goOn } = latest.current;
    // A "Save" that has found it goes on by itself.
    if (storedId && !isSaving() && !isChanged() && rawNavigation.isFocused()) goOn(storedId);
  }, [storedId, latest, rawNavigation]);
}
