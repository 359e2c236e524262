import type { JobRecord } from '@/jobs/job';
import { getJobPrimaryContact } from '@/jobs/primaryContact';
import type { DocumentDescription, DocumentForm, StoredDocument } from './description';

type Rules = Pick<
  DocumentDescription,
  'shouldHaveSameJobAndContactAddress' | 'isForAddress' | 'forgetCustomer'
>;

export type PickedCustomer = { contactId: string; addressId?: string };
export type PickedJob = Pick<JobRecord, 'id' | 'contactList'> & { address?: { id: string } | null };

/** What every form takes from a stored document. */
export const toDocumentForm = (stored: StoredDocument): DocumentForm => ({
  contactId: stored.contact?.id ?? '',
  contactAddressId: stored.contactAddress?.id,
  jobAddressId: stored.jobAddress?.id,
  jobId: stored.jobId,
});

/** What a form takes from the customer who was picked. */
export function withCustomer<Form extends DocumentForm>(
  form: Form,
  { contactId, addressId }: PickedCustomer,
  { isForAddress = false, shouldHaveSameJobAndContactAddress, forgetCustomer }: Rules,
): DocumentForm {
  // Of the same customer the job stays, and its place.
  const filled =
    contactId === form.contactId
      ? pickFields(form)
      : {
          ...(form.contactId && forgetCustomer?.(form)),
          contactId,
          contactAddressId: undefined,
          jobAddressId: undefined,
          jobId: isForAddress ? undefined : form.jobId,
        };
  if (!isForAddress) return filled;
  const jobAddressId = shouldHaveSameJobAndContactAddress?.(form) ? addressId : filled.jobAddressId;
  return { ...filled, contactAddressId: addressId, jobAddressId };
}

/** What a form takes from the job that was picked. */
export function withJob<Form extends DocumentForm>(
  form: Form,
  job: PickedJob,
  { shouldHaveSameJobAndContactAddress, forgetCustomer }: Rules,
): DocumentForm {
  const contactId = getJobPrimaryContact(job).contact?.id ?? form.contactId;
  const placeId = job.address?.id;
  const ownAddressId = contactId === form.contactId ? form.contactAddressId : undefined;
  return {
    ...(form.contactId && contactId !== form.contactId && forgetCustomer?.(form)),
    jobId: job.id,
    contactId,
    contactAddressId: shouldHaveSameJobAndContactAddress?.(form) ? placeId : ownAddressId,
    jobAddressId: placeId,
  };
}

const pickFields = ({ contactId, contactAddressId, jobAddressId, jobId }: DocumentForm) => ({
  contactId,
  contactAddressId,
  jobAddressId,
  jobId,
});
