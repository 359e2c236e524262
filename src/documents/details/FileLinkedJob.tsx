import { StyleSheet, View } from 'react-native';
import { useJobExists } from '@/api/generated/JobExists';
import { useFlag } from '@/core/flags/flags';
import { useNavigateToSelectJob } from '@/core/navigation/partnerLists';
import { CalendarJobDetailsCard } from '@/jobs/cards/CalendarJobDetailsCard';
import { RetryStrip } from '@/ui/frame/RetryStrip';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading3 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { P, Strong } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { Stack } from '@/ui/kit/Stack';
import { Touchable } from '@/ui/kit/Touchable';
import { theme, type IconName } from '@/ui/theme';
import type { DocumentDescription, StoredDocument } from '../description';

type Props = { kind: DocumentDescription; stored: StoredDocument };

/** The job that a document belongs to, or the offer to add one. */
export function FileLinkedJob({ kind, stored }: Props) {
  const canAdd = useFlag('linkJobToFileShortcut');
  const selectJob = useNavigateToSelectJob();
  const id = stored.jobId ?? '';
  // It may have been deleted since.
  const { data, loading, error, refetch } = useJobExists({
    variables: { id },
    skip: !id,
    fetchPolicy: 'network-only',
  });
  const jobId = data?.job?.id;

  if (!jobId && loading) return <Spinner />;
  if (!jobId && error)
    return <RetryStrip message="Failed to load the linked job" error={error} retry={refetch} />;
  if (!jobId && !canAdd) return null;

  const add = () =>
    selectJob({
      contactId: stored.contact?.id,
      contactAddressId: stored.contactAddress?.id,
      jobAddressId: stored.jobAddress?.id,
      mode: kind.toJobPick(stored.id),
    });
  return (
    <Stack spaceBetween={2}>
      <Heading3 bold>Linked Job</Heading3>
      {jobId ? (
        <CalendarJobDetailsCard
          jobId={jobId}
          shouldShowAdditionalInformation={false}
          hideActionList
        />
      ) : (
        <InstructionBanner
          label="No linked jobs"
          description={`Would you like to add a job to your ${kind.word}?`}
          icon="spanner"
          buttonLabel="Add Job"
          onPress={add}
        />
      )}
    </Stack>
  );
}

type InstructionBannerProps = {
  label: string;
  description: string;
  icon: IconName;
  buttonLabel: string;
  onPress(): void;
};

/** Says what is missing, with the button that adds it. */
const InstructionBanner = ({
  label,
  description,
  icon,
  buttonLabel,
  onPress,
}: InstructionBannerProps) => (
  <Touchable noSlop onPress={onPress} style={styles.card}>
    <View style={styles.row}>
      <View style={styles.icon}>
        <Icon name={icon} color="lightBlue" />
      </View>
      <View style={styles.text}>
        <P>
          <Strong>{label}</Strong>
        </P>
        <P>{description}</P>
      </View>
    </View>
    <CTAButton variant="tertiary" onPress={onPress}>
      {buttonLabel}
    </CTAButton>
  </Touchable>
);

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  card: {
    gap: space[4],
    padding: space[4],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space[3] },
  icon: {
    padding: space[2],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.grey,
  },
  text: { flex: 1 },
});
