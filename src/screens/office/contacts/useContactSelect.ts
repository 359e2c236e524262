import { useState, useSyncExternalStore } from 'react';
import { isUnanswered } from '@/core/data/gatewayErrors';
import { createDraft } from '@/core/drafts/draft';
import { unanswered } from '@/core/drafts/unanswered';
import type { Routes } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useEffectOnce } from '@/core/react/hooks';
import { makeOrChange } from '@/core/writes/makeOrChange';
import { useFoundMade } from '@/core/writes/useFoundMade';
import type { Customer } from '@/customers/useCustomer';
import { newJob, type JobForm } from '@/jobs/newJob';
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
  /** All that a new job's form would hold. */
  const [form] = useState(() => createDraft<JobForm>({ from: {}, values: {} }));

  const { storedId } = useSyncExternalStore(form.subscribe, form.getState);
  useFoundMade({ ...form, storedId }, (id) => navigate('JobInfo', { jobId: id }));
  useEffectOnce(() => isNew && unanswered.look());

  const { make, change, busy } = useSetJob({
    form,
    success: isNew ? 'Job successfully created' : '',
    failure(error) {
      if (!isNew) return `Failed to add ${name} to job`;
      return isUnanswered(error)
        ? `No answer. Pick ${name} again: the job won't be made twice`
        : `Failed to create a job with ${name}`;
    },
    onFailed(error) {
      if (!rawNavigation.isFocused()) return;
      if (!isNew && jobId) navigate('JobInfo', { jobId });
      if (isNew && !isUnanswered(error)) goBack();
    },
  });

  async function select({ id, contact }: Customer, addressId?: string) {
    if (!mode) {
      push('AddNewJob', { customerId: id, addressId, fullName: contact.fullName });
      return;
    }
    setName(contact.fullName);
    const data = { contactId: contact.id, addressId: addressId ?? null };
    form.change({ customerId: id, addressId });
    const give = (asked: string) => change(asked, async () => data);
    const saved = await (isNew
      ? makeOrChange(form, () => make(data), give, undefined, newJob.isSameForm)
      : jobId && give(jobId));
    if (saved && rawNavigation.isFocused())
      navigate('JobInfo', { jobId: saved.setJobDetails!.job.id });
  }

  return [select, busy] as const;
}
