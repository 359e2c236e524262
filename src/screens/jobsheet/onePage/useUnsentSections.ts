import type { ApolloClient } from '@apollo/client';
import { useCallback, useMemo, useSyncExternalStore } from 'react';
import { useDataClient } from '@/core/data/client';
import { openDraft } from '@/core/drafts/drawer';
import { toClashQuestion } from '@/core/drafts/useSettle';
import { useAuth } from '@/core/session/AuthProvider';
import { saysYes } from '@/core/writes/useConfirmedWrite';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { sendPhoto, withSentPhotos } from '@/report/uploads/uploadImage';
import { getReportWriter } from '@/report/writer';
import { createUnsentSections, type Sections, type UnsentSections } from './unsentSections';

/** By sheet. They outlive the page: a save may still be on its way when it closes. */
const known = new WeakMap<ApolloClient, Map<string, UnsentSections>>();

/** The sheet's sections that aren't stored yet. */
export function useUnsentSections(sheetId?: string) {
  const client = useDataClient();
  const userId = useAuth().user?.userId ?? '';
  return useMemo(() => {
    if (!sheetId) return undefined;
    const sheets = known.get(client) ?? new Map<string, UnsentSections>();
    known.set(client, sheets);
    const unsent = sheets.get(sheetId) ?? openSheet(client, sheetId, userId);
    sheets.set(sheetId, unsent);
    return unsent;
  }, [client, sheetId, userId]);
}

function openSheet(client: ApolloClient, sheetId: string, owner: string) {
  const draft = openDraft<{ sections: Sections }>({
    owner,
    name: `onePageSheet/${sheetId}`,
    from: { sections: {} },
  });
  return createUnsentSections({
    sections: draft.getState().values.sections,
    write: (change) => getReportWriter(client).write(sheetId, change),
    sendPhotos: (values) => withSentPhotos(values, (picture) => sendPhoto(client, picture)),
    mayReplace: (names) => saysYes(toClashQuestion(names)),
    keep: (sections) => draft.change({ sections }),
  });
}

export const useUnsentState = ({ subscribe, getState }: UnsentSections) =>
  useSyncExternalStore(subscribe, getState);

/** Stores what isn't yet. Resolves to whether that was done; else the engineer knows why. */
export function useSendSections(unsent: UnsentSections) {
  const tellFailure = useTellFailure();
  return useCallback(async () => {
    try {
      return await unsent.send();
    } catch (error) {
      tellFailure(error, 'Failed to save jobsheet: ');
      return false;
    }
  }, [tellFailure, unsent]);
}
