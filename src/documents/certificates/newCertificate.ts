import { useCallback } from 'react';
import type { Query } from '@/api/queryResults';
import type { Routes } from '@/core/navigation/routes';
import { useOpenedFor, type OpenedFor } from '../editor/useOpenedFor';
import { withJob } from '../fill';
import { certificates } from './certificates';
import { createRecordData, type RecordData } from './recordData';

/** What it is opened for: a link names nothing at all. */
export const readOpening = ({
  predefinedFields,
  jobId,
  customerId,
}: NonNullable<Routes['CreateRecord']>) => ({
  recordType: predefinedFields?.recordType ?? 'landlord_gas_safety',
  jobId: jobId ?? predefinedFields?.jobId ?? '',
  customerId: customerId ?? predefinedFields?.customerId ?? '',
});

/** Loads whom and what a new certificate is for. */
export function useNewCertificate(opening: ReturnType<typeof readOpening>): Query<RecordData> {
  const { recordType } = opening;
  const toForm = useCallback(
    ({ job, contactId = '' }: OpenedFor) => {
      const form = { ...createRecordData(recordType), contactId };
      return job ? { ...form, ...withJob(form, job, certificates) } : form;
    },
    [recordType],
  );
  return useOpenedFor(opening, toForm);
}
