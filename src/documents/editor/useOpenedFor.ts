import { useMemo } from 'react';
import { useGetQuote } from '@/api/generated/GetQuote';
import { useJobCardDetails } from '@/api/generated/JobCardDetails';
import { useTradespersonCustomer } from '@/api/generated/TradespersonCustomer';
import type { Query } from '@/api/queryResults';
import type { EditQuoteScreenQuoteFragment } from '@/api/types';
import { now } from '@/device/clock';
import { getJobPrimaryContact } from '@/jobs/primaryContact';
import type { DocumentForm } from '../description';
import type { PickedJob } from '../fill';

type Params = { quoteId?: string; jobId?: string; customerId?: string };

/** What a new document is written for; each may be missing. */
export type OpenedFor = {
  quote?: EditQuoteScreenQuoteFragment | null;
  job?: PickedJob | null;
  contactId?: string;
};

/** Whom and what it is for. */
export const toOpeningFields = ({ quote, job, contactId }: OpenedFor): DocumentForm => ({
  contactId:
    quote?.contact?.id ?? (job && getJobPrimaryContact(job).contact?.id) ?? contactId ?? '',
  contactAddressId: quote?.contactAddress?.id ?? job?.address?.id,
  jobAddressId: quote?.jobAddress?.id ?? job?.address?.id,
  jobId: quote?.jobId ?? job?.id,
});

/** Loads what an editor was opened for, and makes a form of it. A quote brings its own job. */
export function useOpenedFor<Form>(
  { quoteId = '', jobId: givenJobId, customerId: givenCustomerId = '' }: Params,
  /** The same function each time. */
  toForm: (source: OpenedFor, today: Date) => Form,
): Query<Form> {
  const quotes = useGetQuote({ variables: { id: quoteId }, skip: !quoteId });
  const quote = quotes.data?.tradesperson?.quote;
  const jobId = (quoteId ? quote?.jobId : givenJobId) ?? '';
  const jobs = useJobCardDetails({ variables: { id: jobId }, skip: !jobId });
  const job = jobs.data?.job;
  // Nobody waits for the record of a customer whom the job names.
  const isNamed = jobId && (!jobs.data || toOpeningFields({ job }).contactId);
  const customerId = isNamed ? '' : givenCustomerId;
  const customers = useTradespersonCustomer({
    variables: { id: customerId },
    skip: !customerId,
  });
  const contactId = customers.data?.tradesperson?.customer?.contact.id;

  const wanted = [quoteId && quotes, jobId && jobs, customerId && customers].filter(
    (query) => !!query,
  );
  const isThere = wanted.every(({ data }) => data);
  const data = useMemo(
    () => (isThere ? toForm({ quote, job, contactId }, now()) : undefined),
    [isThere, quote, job, contactId, toForm],
  );
  return {
    data,
    loading: wanted.some(({ loading }) => loading),
    error: wanted.find(({ error }) => error)?.error,
    refetch: () => Promise.all(wanted.filter(({ error }) => error).map(({ refetch }) => refetch())),
  };
}
