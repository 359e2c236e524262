import { useMemo } from 'react';
import { useGetQuote } from '@/api/generated/GetQuote';
import { useJobCardDetails } from '@/api/generated/JobCardDetails';
import { useTradespersonCustomer } from '@/api/generated/TradespersonCustomer';
import type { Query } from '@/api/queryResults';
import type { GetQuote } from '@/api/types';
import type { Routes } from '@/core/navigation/routes';
import { formatISODay } from '@/core/time/dates';
import { now } from '@/device/clock';
import { findPrimaryContact } from '@/jobs/primaryContact';
import type { PickedJob } from '../fill';
import { mapToLineItemInput } from '../lines/lineItems';
import type { NewInvoiceData } from './invoiceForm';

type Quote = NonNullable<NonNullable<GetQuote['tradesperson']>['quote']>;
type Source = { quote?: Quote | null; job?: PickedJob | null; contactId?: string };

/** What an invoice starts with: from a quote, for a job or a customer, or empty. */
export const toNewInvoice = ({ quote, job, contactId }: Source, today: Date): NewInvoiceData => ({
  contactId: quote?.contact?.id ?? (job && findPrimaryContact(job).contact?.id) ?? contactId ?? '',
  contactAddressId: quote?.contactAddress?.id ?? job?.address?.id,
  jobAddressId: quote?.jobAddress?.id ?? job?.address?.id,
  jobId: quote?.jobId ?? job?.id,
  paymentToDate: 0,
  invoicedAt: today.toISOString(),
  dueDate: formatISODay(today),
  lineItems: (quote?.lineItems ?? []).map(mapToLineItemInput),
  discountType: quote?.discountType,
  discountAmount: quote?.discountAmount,
  additionalComment: quote?.additionalComment,
  quoteId: quote?.id,
});

/** Loads what an invoice is opened for. A quote brings its own job. */
export function useNewInvoice({
  quoteId = '',
  jobId: openedFor,
  customerId = '',
}: NonNullable<Routes['CreatePrivateInvoice']>): Query<NewInvoiceData> {
  const quotes = useGetQuote({ variables: { id: quoteId }, skip: !quoteId });
  const quote = quotes.data?.tradesperson?.quote;
  const jobId = (quoteId ? quote?.jobId : openedFor) ?? '';
  const jobs = useJobCardDetails({ variables: { id: jobId }, skip: !jobId });
  const job = jobs.data?.job;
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
    () => (isThere ? toNewInvoice({ quote, job, contactId }, now()) : undefined),
    [isThere, quote, job, contactId],
  );
  return {
    data,
    loading: wanted.some(({ loading }) => loading),
    error: wanted.find(({ error }) => error)?.error,
    refetch: () => Promise.all(wanted.filter(({ error }) => error).map(({ refetch }) => refetch())),
  };
}
