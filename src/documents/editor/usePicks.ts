import { useRef } from 'react';
import { JobCardDetailsDocument } from '@/api/generated/JobCardDetails';
import { TradespersonCustomerDocument } from '@/api/generated/TradespersonCustomer';
import { useDataClient } from '@/core/data/client';
import { isSame } from '@/core/drafts/rebase';
import { usePicked } from '@/core/navigation/usePicked';
import { useEffectOnce, useUpdatingRef } from '@/core/react/hooks';
import { saysYes, type Question } from '@/core/writes/saysYes';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useTellFailure } from '@/core/writes/useTellFailure';
import type { DocumentDescription, DocumentForm } from '../description';
import { withCustomer, withJob } from '../fill';

type Picked = { customerId?: string; addressId?: string; fullName?: string; jobId?: string };

const clearing: Question = {
  title: 'Another customer',
  message: 'Clear what was filled in for the one before, with appliances, checks and signature?',
  no: 'Keep',
  yes: 'Clear',
};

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
    /** An old signature may stand under another customer's paper only where the engineer wants it to. */
    async function fill(read: (form: Form, rules: typeof kind) => DocumentForm) {
      const { value, change } = latest.current;
      const cleared = read(value, kind);
      const kept = read(value, { ...kind, forgetCustomer: undefined });
      const isLoss = !isSame({ ...value, ...cleared }, { ...value, ...kept });
      change((isLoss && !(await saysYes(clearing)) ? kept : cleared) as Partial<Form>);
    }
    if (customerId) {
      const { data } = await client.query({
        query: TradespersonCustomerDocument,
        variables: { id: customerId },
      });
      const contactId = data?.tradesperson?.customer?.contact.id;
      if (!contactId) throw new Error(`There is no customer ${customerId}`);
      await fill((form, rules) => withCustomer(form, { contactId, addressId }, rules));
    }
    if (jobId) {
      const { data } = await client.query({
        query: JobCardDetailsDocument,
        variables: { id: jobId },
      });
      const job = data?.job;
      if (!job) throw new Error(`There is no job ${jobId}`);
      await fill((form, rules) => withJob(form, job, rules));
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
