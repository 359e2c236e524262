import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { keptForms } from '@/core/forms/keptForms';
import { useAuth } from '@/core/session/AuthProvider';
import { errorReporter } from '@/device/errorReporter';
import { sendPhoto, withSentPhotos } from '@/report/uploads/sendPhotos';
import { getReportWriter } from '@/report/writer';
import { createUnsentSections, type Sections, type UnsentSections } from './unsentSections';

/** By sheet. They outlive the page: a save may still be on its way when it closes. */
const known = new WeakMap<ApolloClient, Map<string, Promise<UnsentSections>>>();

/** The sheet's sections that aren't stored yet. Nothing until the phone has told what it kept of them. */
export function useUnsentSections(sheetId?: string) {
  const client = useApolloClient();
  const userId = useAuth().user?.userId ?? '';
  const [unsent, setUnsent] = useState<UnsentSections>();
  useEffect(() => {
    if (!sheetId) return;
    const sheets = known.get(client) ?? new Map<string, Promise<UnsentSections>>();
    known.set(client, sheets);
    const opening = sheets.get(sheetId) ?? openSheet(client, sheetId, userId);
    sheets.set(sheetId, opening);
    void opening.then(setUnsent);
  }, [client, sheetId, userId]);
  return unsent;
}

async function openSheet(client: ApolloClient, sheetId: string, userId: string) {
  const keptAs = `onePageSheet/${sheetId}`;
  const kept = await keptForms.read(userId, keptAs).catch(errorReporter.captureException);
  return createUnsentSections({
    sections: kept as Sections | undefined,
    write: (change) => getReportWriter(client).write(sheetId, change),
    sendPhotos: (values) => withSentPhotos(values, (picture) => sendPhoto(client, picture)),
    keep(sections) {
      const isEmpty = Object.keys(sections).length === 0;
      const keeping = isEmpty
        ? keptForms.remove(userId, keptAs)
        : keptForms.write(userId, keptAs, sections);
      keeping.catch(errorReporter.captureException);
    },
  });
}

export const useUnsentState = ({ subscribe, getState }: UnsentSections) =>
  useSyncExternalStore(subscribe, getState);
