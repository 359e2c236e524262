import { useMemo } from 'react';
import { useJobCardDetails } from '@/api/generated/JobCardDetails';
import { useTradespersonCustomer } from '@/api/generated/TradespersonCustomer';
import type { Query } from '@/api/queryResults';
import type { Routes } from '@/core/navigation/routes';
import { withJob } from '../fill';
import { certificates, createRecordData, type RecordData } from './certificates';

type Opening = NonNullable<Routes['CreateRecord']>;

/** What it is opened for: a link names nothing at all. */
export const readOpening = ({ predefinedFields, ...opening }: Opening) => ({
  recordType: predefinedFields?.recordType ?? 'landlord_gas_safety',
  jobId: opening.jobId ?? predefinedFields?.jobId ?? '',
  customerId: opening.customerId ?? predefinedFields?.customerId ?? '',
  jobAddressId: predefinedFields?.jobAddressId,
});

/** Loads whom and what a new certificate is for. */
export function useNewCertificate({
  recordType,
  jobId,
  customerId,
  jobAddressId,
}: ReturnType<typeof readOpening>): Query<RecordData> {
  const jobs = useJobCardDetails({ variables: { id: jobId }, skip: !jobId });
  const customers = useTradespersonCustomer({ variables: { id: customerId }, skip: !customerId });
  const job = jobs.data?.job;
  const contactId = customers.data?.tradesperson?.customer?.contact.id;

  const wanted = [jobId && jobs, customerId && customers].filter((query) => !!query);
  const isThere = wanted.every(({ data }) => data);
  const data = useMemo(() => {
    if (!isThere) return undefined;
    const form = createRecordData(recordType);
    if (contactId) form.contactId = contactId;
    if (jobAddressId) form.jobAddressId = jobAddressId;
    return job ? { ...form, ...withJob(form, job, certificates) } : form;
  }, [isThere, recordType, job, contactId, jobAddressId]);

  return {
    data,
    loading: wanted.some(({ loading }) => loading),
    error: wanted.find(({ error }) => error)?.error,
    refetch: () => Promise.all(wanted.filter(({ error }) => error).map(({ refetch }) => refetch())),
  };
}
