import { jobFields } from '@/jobs/jobFields';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useSaveJob } from '@/jobs/useSaveJob';
import { FormModal } from '@/report/fields/FormModal';
import { useForm } from '@/report/fields/useForm';
import { findFieldErrors, toJobDetails } from './newJob';

/** A private job for a customer who is typed in on the way. */
export function NewJobScreen() {
  const { rawNavigation, navigate } = useNavigation();
  const form = useForm();
  const [save, isSaving] = useSaveJob({
    onDone({ id }) {
      form.markKept();
      if (rawNavigation.isFocused()) navigate('JobInfo', { jobId: id });
    },
    onFailed: (error) => form.addErrors(findFieldErrors(error)),
  });
  return (
    <FormModal
      title="New Job"
      form={form}
      fieldDefs={jobFields}
      isBusy={isSaving}
      onSubmit={(values) => save({ data: toJobDetails(values) })}
    />
  );
}
