import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useSetAnchor } from '@/core/navigation/usePicked';
import { mainToasts } from '@/core/toast';
import { useSaveJob, type SavedJob } from '@/jobs/useSaveJob';
import { EditorScreen } from '@/ui/frame/EditorScreen';
import { ActionCard } from '@/ui/kit/ActionCard';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { JobTypeModal } from '../JobTypeModal';
import { JobPreview } from './JobPreview';
import { useJobDraft, type EditedJob, type JobDraft, type Selection } from './useJobDraft';

type Props = {
  title: string;
  testID: string;
  /** Whom and where the form opened with. */
  opened: Selection;
  /** The job to change; without one the form makes a new one. */
  job?: EditedJob;
  onBack?(draft: JobDraft): void;
  onSaved(job: SavedJob): void;
  /** Below the form. */
  children?: ReactNode;
};

/** A private job's customer, address and type. */
export function JobEditor({ title, testID, opened, job, onBack, onSaved, children }: Props) {
  const { navigate } = useNavigation();
  const setAnchor = useSetAnchor();
  const draft = useJobDraft(opened, job);
  const { contact, customerQuery, address, jobType } = draft;
  const [isPickingType, setIsPickingType] = useState(false);
  const [write] = useSaveJob();
  const data = { jobType: jobType?.value, addressId: address?.id ?? null, contactId: contact?.id };

  const save = () => {
    if (contact) return write({ id: job?.id, data });
    mainToasts.showToast('You must select a customer', { mode: 'error' });
    return undefined;
  };
  const pickCustomer = () => {
    setAnchor(['SelectContact', 'AddNewContact', 'ImportContacts'], job && { jobId: job.id });
    navigate('SelectContact');
  };

  return (
    <EditorScreen
      look="page"
      title={title}
      draft={draft}
      save={save}
      saveTestID="save-job-button"
      onSaved={({ setJobDetails }) => onSaved(setJobDetails!.job)}
      onBack={() => onBack?.(draft)}
      testID={testID}
    >
      <View style={styles.column}>
        <JobPreview draft={draft} createdAt={job?.createdAt} />
        <ActionCard
          title="Customer"
          label={contact?.fullName ?? (customerQuery.loading && <P.Skeleton characters={16} />)}
          placeholder="Choose a Customer"
          icon="arrowRight"
          applyBorderRadiusTop
          applyBorderRadiusBottom
          onPress={pickCustomer}
          testID="choose-customer-button"
        />
        <ActionCard
          title="Job Type"
          label={jobType?.label}
          placeholder="Choose a job type"
          icon="arrowRight"
          applyBorderRadiusTop
          applyBorderRadiusBottom
          onPress={() => setIsPickingType(true)}
          testID="choose-jobtype-button"
        />
        {children}
      </View>
      {isPickingType && (
        <JobTypeModal
          jobType={jobType}
          setJobType={(picked) => {
            draft.change({ jobType: picked });
            setIsPickingType(false);
          }}
          closeModal={() => setIsPickingType(false)}
        />
      )}
    </EditorScreen>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  column: { gap: space[3], paddingHorizontal: space[3], paddingBottom: space[6] },
});
