import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { JobInfoDocument } from '@/api/generated/JobInfo';
import { useDataClient } from '@/core/data/client';
import { isUnanswered } from '@/core/data/gatewayErrors';
import { fetchNow, refetchActive } from '@/core/data/refetch';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useSetAnchor } from '@/core/navigation/usePicked';
import { mainToasts } from '@/core/toast';
import { makeOrChange } from '@/core/writes/makeOrChange';
import { useFoundMade } from '@/core/writes/useFoundMade';
import { FinalError, startAgain, useSettle } from '@/core/writes/useSettle';
import { useCustomer } from '@/customers/useCustomer';
import { newJob, toJobForm, type SavedJob } from '@/jobs/newJob';
import { JOB_IS_MISSING } from '@/jobs/useLeaveMissingJob';
import { useSetJob } from '@/jobs/useSetJob';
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
  /** Whom and where a new one is for. */
  opened?: Selection;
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
  const { customer, contact, customerQuery, address, jobType } = draft;
  const [isPickingType, setIsPickingType] = useState(false);
  useFoundMade(draft, (jobId) => navigate('JobInfo', { jobId }));
  const client = useDataClient();
  const settle = useSettle();
  const { make, change } = useSetJob({
    form: draft,
    // A customer who was deleted elsewhere leaves the form: it asks for another.
    onFailed: (error) =>
      void (isUnanswered(error) || refetchActive(client, ['TradespersonCustomer']).catch(() => {})),
  });
  const place = { addressId: address?.id ?? null, contactId: contact?.id };

  async function save() {
    if (!contact) {
      mainToasts.showToast('You must select a customer', { mode: 'error' });
      return undefined;
    }
    return makeOrChange(
      draft,
      () => make({ jobType: jobType?.value, ...place }),
      (id) => change(id, () => settleJob(id)),
      job?.id,
      newJob.isSameForm,
    );
  }
  async function settleJob(id: string) {
    async function load() {
      const data = await fetchNow(client, JobInfoDocument, { id });
      if (data?.job) return toJobForm(data.job);
      throw job ? new FinalError(JOB_IS_MISSING) : startAgain(draft, 'job', id);
    }
    const wanted = await settle(draft, load, 'Failed to update job');
    if (!wanted) return undefined;
    // What somebody else has changed meanwhile stays: only the engineer's own choices are sent.
    const { from } = draft.getState();
    // A job without an address shows the one that its customer has got since.
    const isShown = wanted.customerId === customer?.id;
    const addressId = wanted.addressId ?? (isShown ? address?.id : undefined);
    const isMoved = wanted.customerId !== from.customerId || addressId !== from.addressId;
    const isOther = wanted.jobType?.value !== from.jobType?.value;
    return { ...(isOther && { jobType: wanted.jobType?.value }), ...(isMoved && place) };
  }
  const pickCustomer = () => {
    setAnchor(['SelectContact', 'AddNewContact', 'ImportContacts'], job && { jobId: job.id });
    navigate('SelectContact');
  };

  return (
    <EditorScreen
      look="page"
      title={title}
      draft={draft}
      describe={({ customerId }: Selection) => <JobFor customerId={customerId} />}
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
          placeholder={customerQuery.error ? 'Failed to load the customer' : 'Choose a Customer'}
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

function JobFor({ customerId }: Selection) {
  const { customer } = useCustomer(customerId);
  return customer ? `job for ${customer.contact.fullName}` : 'job';
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  column: { gap: space[3], paddingHorizontal: space[3], paddingBottom: space[6] },
});
