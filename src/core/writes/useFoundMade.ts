import { useReactiveVar } from '@apollo/client/react';
import { useEffect } from 'react';
import type { DraftStore } from '../drafts/draft';
import { useNavigation } from '../navigation/useNavigation';
import { useUpdatingRef } from '../react/hooks';
import { openSheets } from '../stores';
import { whenAnswered } from './saysYes';

type Form = Pick<DraftStore, 'isSaving' | 'isChanged'> & { storedId?: string };

/**
 * For the form of something new whose answer got lost: once what it has made is found, and nothing was typed since,
 * it goes on as after an answer in time.
 */
export function useFoundMade({ storedId, isSaving, isChanged }: Form, goOn: (id: string) => void) {
  const { rawNavigation } = useNavigation();
  const isCovered = useReactiveVar(openSheets) > 0;
  const latest = useUpdatingRef({ isSaving, isChanged, goOn });
  useEffect(() => {
    // A "Save" that has found it goes on by itself.
    if (!storedId || isCovered || latest.current.isSaving()) return;
    void whenAnswered().then(() => {
      const { isChanged, goOn } = latest.current;
      if (!isChanged() && rawNavigation.isFocused()) goOn(storedId);
    });
  }, [storedId, isCovered, latest, rawNavigation]);
}
