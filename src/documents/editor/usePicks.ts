import { useRef } from 'react';
import { JobCardDetailsDocument } from '@/api/generated/JobCardDetails';
import { TradespersonCustomerDocument } from '@/api/generated/TradespersonCustomer';
import { useDataClient } from '@/core/data/useDataClient';
import { usePicked } from '@/core/navigation/usePicked';
import { useEffectOnce } from '@/core/react/useEffectOnce';
import { useUpdatingRef } from '@/core/react/useUpdatingRef';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useTellFailure } from '@/core/writes/useTellFailure';
import type { DocumentDescription, DocumentForm } from '../description';
import { withCustomer, withJob } from '../fill';

type Picked = { customerId?: string; addressId?: string; fullName?: string; jobId?: string };

/**
 * Puts the customer or the job that a picker sends back into the form, each pick once. Tells whether
 * one is still being looked up.
 */
export function usePicks<Form extends DocumentForm>(
  kind: DocumentDescription<any, Form>,
  draft: { value: Form; change(patch: Partial<Form>): void },
) {
  const client = useDataClient();
  const tellFailure = useTellFailure();
  const latest = useUpdatingRef(draft);

  async function apply({ customerId, addressId, jobId }: Picked) {
    const fill = (fields: DocumentForm) => latest.current.change(fields as Partial<Form>);
    if (customerId) {
      const { data } = await client.query({
        query: TradespersonCustomerDocument,
        variables: { id: customerId },
      });
      const contactId = data?.tradesperson?.customer?.contact.id;
      if (!contactId) throw new Error(`There is no customer ${customerId}`);
      fill(withCustomer(latest.current.value, { contactId, addressId }, kind));
    }
    if (jobId) {
      const { data } = await client.query({
        query: JobCardDetailsDocument,
        variables: { id: jobId },
      });
      if (!data?.job) throw new Error(`There is no job ${jobId}`);
      fill(withJob(latest.current.value, data.job, kind));
    }
  }

  const [start, isFilling] = useAsyncAction(apply, {
    onError: (error) => tellFailure(error, 'Failed to load your choice. Please pick it again'),
  });
  // With what the editor was opened for it has begun already.
  const isOpening = useRef(true);
  usePicked<Picked>(['customerId', 'addressId', 'fullName', 'jobId'], (picked) => {
    if (!isOpening.current) void start(picked);
  });
  useEffectOnce(() => {
    isOpening.current = false;
  });
  return isFilling;
}
