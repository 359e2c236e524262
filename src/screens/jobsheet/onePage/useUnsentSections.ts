import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useMemo, useSyncExternalStore } from 'react';
import { openDraft } from '@/core/drafts/drawer';
import { useAuth } from '@/core/session/AuthProvider';
import type { Values } from '@/report/sheet/report';
import { sendPhoto, withSentPhotos } from '@/report/uploads/sendPhotos';
import { getReportWriter } from '@/report/writer';
import { createUnsentSections, type UnsentSections } from './unsentSections';

/** By sheet. They outlive the page: a save may still be on its way when it closes. */
const known = new WeakMap<ApolloClient, Map<string, UnsentSections>>();

/** The sheet's sections that aren't stored yet. */
export function useUnsentSections(sheetId?: string) {
  const client = useApolloClient();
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

function openSheet(client: ApolloClient, sheetId: string, userId: string) {
  // As a list, since a section with nothing left in it counts, too.
  const from: { sections: [string, Values | null][] } = { sections: [] };
  const draft = openDraft({ form: `${userId}/onePageSheet/${sheetId}`, from });
  return createUnsentSections({
    sections: Object.fromEntries(draft.getState().values.sections),
    write: (change) => getReportWriter(client).write(sheetId, change),
    sendPhotos: (values) => withSentPhotos(values, (picture) => sendPhoto(client, picture)),
    keep: (sections) => draft.change({ sections: Object.entries(sections) }),
  });
}

export const useUnsentState = ({ subscribe, getState }: UnsentSections) =>
  useSyncExternalStore(subscribe, getState);
