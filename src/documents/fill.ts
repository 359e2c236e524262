import type { JobRecord } from '@/jobs/job';
import { findPrimaryContact } from '@/jobs/primaryContact';
import type { DocumentDescription, DocumentForm } from './description';

type Rules = Pick<DocumentDescription, 'hasOneAddress' | 'isForAddress'>;

export type PickedCustomer = { contactId: string; addressId?: string };
export type PickedJob = Pick<JobRecord, 'id' | 'contactList'> & { address?: { id: string } | null };

/** What a form takes from the customer who was picked. */
export function withCustomer<Form extends DocumentForm>(
  form: Form,
  { contactId, addressId }: PickedCustomer,
  { isForAddress = false, hasOneAddress }: Rules,
): DocumentForm {
  // The customer has not changed: neither has the place of the job.
  const isSame = contactId === form.contactId;
  if (!isForAddress && isSame) return pickFields(form);
  return {
    contactId,
    contactAddressId: isForAddress ? addressId : undefined,
    jobAddressId: isForAddress && hasOneAddress?.(form) ? addressId : undefined,
    jobId: isForAddress && !isSame ? undefined : form.jobId,
  };
}

/** What a form takes from the job that was picked. */
export function withJob<Form extends DocumentForm>(
  form: Form,
  job: PickedJob,
  { hasOneAddress }: Rules,
): DocumentForm {
  const contactId = findPrimaryContact(job).contact?.id ?? form.contactId;
  const placeId = job.address?.id;
  const ownAddressId = contactId === form.contactId ? form.contactAddressId : undefined;
  return {
    jobId: job.id,
    contactId,
    contactAddressId: hasOneAddress?.(form) ? placeId : ownAddressId,
    jobAddressId: placeId,
  };
}

const pickFields = ({ contactId, contactAddressId, jobAddressId, jobId }: DocumentForm) => ({
  contactId,
  contactAddressId,
  jobAddressId,
  jobId,
});
