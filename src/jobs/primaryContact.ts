import { createErrorClass } from '@/device/errors';
import type { JobContact, JobRecord } from './job';

const JobContactParsingError = createErrorClass('JobContactParsingError');

/**
 * The job's one contact, or the only one marked as primary.
 * `problem` is for the error reporter, which a plain rule can't reach: `readJob` hands it on.
 */
export function getJobPrimaryContact({ id, contactList }: Pick<JobRecord, 'id' | 'contactList'>) {
  const primary =
    contactList.length === 1
      ? contactList
      : contactList.filter(({ contactType }) => contactType === 'primary');
  if (primary.length === 1) return { contact: primary[0] as JobContact, problem: undefined };

  const category = 'job-primary-contact';
  const problem = new JobContactParsingError(
    primary.length ? 'More than 1 contact found' : 'Missing contact name',
    { extra: { jobId: id, category, contactListLength: primary.length }, tags: { category } },
  );
  return { contact: undefined, problem };
}

export const getContactFullName = (contact?: { fullName: string }) =>
  contact?.fullName || 'Unknown';
