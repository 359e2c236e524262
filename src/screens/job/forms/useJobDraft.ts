import type { JobInfo } from '@/api/types';
import { useDraft } from '@/core/drafts/useDraft';
import { usePicked } from '@/core/navigation/usePicked';
import { getSelectedAddress, selectForJob } from '@/customers/addresses';
import { useCustomer } from '@/customers/useCustomer';
import { toJobForm, type JobForm } from '@/jobs/newJob';
import { getJobPrimaryContact } from '@/jobs/primaryContact';

export type EditedJob = NonNullable<JobInfo['job']>;
/** As it comes from the customer picker. */
export type Selection = Omit<JobForm, 'jobType'>;

/** Whom a private job is for, where and what: as the job has it, then as the engineer picks. */
export function useJobDraft(opened: Selection = {}, job?: EditedJob) {
  const draft = useDraft<JobForm>(`job/${job?.id ?? 'new'}`, job ? toJobForm(job) : opened, {
    isNew: !job,
  });
  usePicked<Selection>(['customerId', 'addressId'], ({ customerId, addressId }) =>
    draft.change({ customerId, addressId }),
  );

  const ownContact = job && getJobPrimaryContact(job).contact;
  const own: Selection = job ? toJobForm(job) : {};
  const selected = selectForJob(draft.value, own);
  const { customer, customerQuery } = useCustomer(selected.customerId);

  // What the job itself knows needs no waiting, and holds when the customer has moved since.
  const contact =
    customer?.contact ?? (selected.customerId === own.customerId ? ownContact : undefined);
  const address =
    getSelectedAddress(customer?.customerAddresses, selected.addressId) ??
    (selected.addressId === own.addressId ? job?.address : undefined);

  return { ...draft, customer, customerQuery, contact, address, jobType: draft.value.jobType };
}

export type JobDraft = ReturnType<typeof useJobDraft>;
