import { useNavigation } from '@/core/navigation/useNavigation';
import { makeOrChange } from '@/core/writes/makeOrChange';
import { jobFields } from '@/jobs/jobFields';
import { useSetJob } from '@/jobs/useSetJob';
import { FormScreen } from '@/report/fields/FormScreen';
import { useKeptForm } from '@/report/fields/useForm';
import { findFieldErrors, toJobDetails } from './typedJob';

/** A private job for a customer who is typed in on the way. Only the route leads here: buttons open `AddNewJobScreen`. */
export function NewJobScreen() {
  const { navigate } = useNavigation();
  const { form, draft } = useKeptForm('job/typed', {}, { isNew: true });
  const { make, change } = useSetJob({
    form: draft,
    onFailed: (error) => form.addErrors(findFieldErrors(error)),
  });
  return (
    <FormScreen
      title="New Job"
      form={form}
      draft={draft}
      describe={({ fullName }) => (fullName ? `job for ${fullName}` : 'job')}
      fieldDefs={jobFields}
      save={(values) => {
        const data = toJobDetails(values);
        return makeOrChange(
          draft,
          () => make(data),
          (id) => change(id, async () => data),
        );
      }}
      onSaved={({ setJobDetails }) => navigate('JobInfo', { jobId: setJobDetails!.job.id })}
    />
  );
}
