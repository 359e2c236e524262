import { useState } from 'react';
import type { Routes } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { isUnanswered } from '@/core/writes/sendOnce';
import type { Customer } from '@/customers/useCustomer';
import { useSetJob } from '@/jobs/useSetJob';

type Params = NonNullable<Routes['SelectContact']>;

/**
 * What a pick does: it makes a job for the customer, gives a job to them, or opens a new job's form,
 * in whose place the form that waits for the pick comes back.
 */
export function useContactSelect({ mode, jobId }: Params) {
  const { push, navigate, goBack, rawNavigation } = useNavigation();
  const [name, setName] = useState('');
  const isNew = mode === 'create-job-from-contact';

  const [save, busy] = useSetJob({
    success: isNew ? 'Job successfully created' : '',
    failure(error) {
      if (!isNew) return `Failed to add ${name} to job`;
      return isUnanswered(error)
        ? `No answer. Pick ${name} again: the job won't be made twice`
        : `Failed to create a job with ${name}`;
    },
    onDone({ id }) {
      if (rawNavigation.isFocused()) navigate('JobInfo', { jobId: id });
    },
    onFailed(error) {
      if (!rawNavigation.isFocused()) return;
      if (!isNew && jobId) navigate('JobInfo', { jobId });
      if (isNew && !isUnanswered(error)) goBack();
    },
  });

  function select({ id, contact }: Customer, addressId?: string) {
    if (!mode) {
      push('AddNewJob', { customerId: id, addressId, fullName: contact.fullName });
      return;
    }
    setName(contact.fullName);
    const data = { contactId: contact.id, addressId: addressId ?? null };
    void save({ id: isNew ? undefined : jobId, data });
  }

  return [select, busy] as const;
}
