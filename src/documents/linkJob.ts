import type { ApolloClient } from '@apollo/client';
import { JobCardDetailsDocument } from '@/api/generated/JobCardDetails';
import { useDataClient } from '@/core/data/client';
import { isUnanswered } from '@/core/data/gatewayErrors';
import { fetchNow, refetchActive } from '@/core/data/refetch';
import type { JobPick } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { mainToasts } from '@/core/toast';
import { inTime } from '@/core/writes/inTime';
import { inTurn } from '@/core/writes/turns';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { now } from '@/device/clock';
import { errorReporter } from '@/device/errorReporter';
import type { DocumentDescription } from './description';
import { withJob } from './fill';
import { documentKinds } from './kinds';
import { fetchDocument } from './useDocument';

/** Gives a stored document to a job, with the job's customer and address: both are read afresh. */
async function linkJob(
  kind: DocumentDescription,
  { id, jobId }: { id: string; jobId: string },
  client: ApolloClient,
) {
  const [stored, found] = await inTime(
    Promise.all([
      fetchDocument(kind, id, client),
      fetchNow(client, JobCardDetailsDocument, { id: jobId }),
    ]),
  );
  const job = found?.job;
  if (!stored || !job) throw new Error(`Nothing to link: ${kind.word} ${id}, job ${jobId}`);

  const form = kind.toForm(stored);
  // What stands on a stored document stays, also when it goes to another customer.
  const picked = withJob(form, job, {
    shouldHaveSameJobAndContactAddress: kind.shouldHaveSameJobAndContactAddress,
  });
  const input = kind.toInput({ ...form, ...picked }, { withAddresses: true });
  const startedAt = now();
  /** When only the answer got lost, the document has its job. */
  const isLinked = async () => {
    const latest = await inTime(fetchDocument(kind, id, client), startedAt);
    return latest?.jobId === jobId;
  };
  try {
    await client.mutate({ mutation: kind.update.document, variables: { id, input } });
  } catch (error) {
    if (!isUnanswered(error as Error) || !(await isLinked().catch(() => false))) throw error;
  } finally {
    refetchActive(client, kind.stale).catch(errorReporter.captureException);
  }
}

/** The document that waits for a job, where one of a document's details has opened the list of jobs. */
function findWaiting(mode?: JobPick) {
  // A link can name the mode alone.
  if (!mode || !('params' in mode)) return undefined;
  switch (mode.name) {
    case 'link-job-to-invoice':
      return { kind: documentKinds.invoices, id: mode.params.invoiceId };
    case 'link-job-to-quote':
      return { kind: documentKinds.quotes, id: mode.params.quoteId };
    case 'link-job-to-record':
      return { kind: documentKinds.records, id: mode.params.recordId };
    default:
      return undefined;
  }
}

/** For the list of jobs: what a press does while a document waits for one. It links, and leads back. */
export function useLinkJob(mode?: JobPick) {
  const client = useDataClient();
  const tellFailure = useTellFailure();
  const navigation = useNavigation();
  const waiting = findWaiting(mode);

  const [link, isLinking] = useAsyncAction(
    async (jobId: string) => {
      if (!waiting) return;
      const { kind, id } = waiting;
      await inTurn(id, () => linkJob(kind, { id, jobId }, client));
      mainToasts.showToast(kind.texts.updated, { mode: 'success' });
      if (navigation.rawNavigation.isFocused()) kind.openDetails(navigation, id);
    },
    { onError: (error) => tellFailure(error, waiting!.kind.texts.notUpdated) },
  );
  return { link: waiting && link, isLinking };
}
