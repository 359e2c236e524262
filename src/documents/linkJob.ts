import type { ApolloClient, ErrorLike } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { JobCardDetailsDocument } from '@/api/generated/JobCardDetails';
import { refetchActive } from '@/core/data/cache';
import { useNavigation } from '@/core/navigation/useNavigation';
import { mainToasts } from '@/core/toast';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { errorReporter } from '@/device/errorReporter';
import { readDocument, type DocumentDescription } from './description';
import { withJob } from './fill';

/** Gives a stored document to a job, with the job's customer and address: both are read afresh. */
export async function linkJob(
  kind: DocumentDescription,
  { id, jobId }: { id: string; jobId: string },
  client: ApolloClient,
) {
  const fetchPolicy = 'network-only';
  const [known, found] = await Promise.all([
    client.query({ query: kind.get.document, variables: { id }, fetchPolicy }),
    client.query({ query: JobCardDetailsDocument, variables: { id: jobId }, fetchPolicy }),
  ]);
  const stored = readDocument(kind.get, known.data);
  const job = found.data?.job;
  if (!stored || !job) throw new Error(`Nothing to link: ${kind.word} ${id}, job ${jobId}`);

  const form = kind.toForm(stored);
  const input = kind.toInput({ ...form, ...withJob(form, job, kind) }, { withAddresses: true });
  await client.mutate({ mutation: kind.update.document, variables: { id, input } });
  refetchActive(client, kind.stale).catch(errorReporter.captureException);
}

/** For the list of jobs that a document's details have opened: a press links, and leads back. */
export function useLinkJob(kind: DocumentDescription) {
  const client = useApolloClient();
  const navigation = useNavigation();
  return useAsyncAction(
    async (id: string, jobId: string) => {
      await linkJob(kind, { id, jobId }, client);
      mainToasts.showToast(kind.texts.updated, { mode: 'success' });
      if (navigation.rawNavigation.isFocused()) kind.openDetails(navigation, id);
    },
    {
      onError(error) {
        errorReporter.captureException(error as ErrorLike);
        mainToasts.showToast(kind.texts.notUpdated, { mode: 'error' });
      },
    },
  );
}
