import { jobFields } from '@/jobs/jobFields';
import { ChoiceSheet } from '@/ui/frame/ChoiceSheet';

const choices = jobFields[0].config.options;
type JobTypeChoice = (typeof choices)[number];

type Props = {
  /** The chosen one is marked by its value. */
  jobType?: { value?: string | null };
  setJobType(choice: JobTypeChoice): void;
  closeModal(): void;
  isLoading?: boolean;
};

/** Which kind of work a private job is. */
export const JobTypeModal = ({ jobType, setJobType, closeModal, isLoading }: Props) => (
  <ChoiceSheet
    testID="job-type-modal"
    title="Job Type"
    choices={choices}
    value={jobType?.value}
    onChoose={setJobType}
    onClose={closeModal}
    isBusy={isLoading}
  />
);
