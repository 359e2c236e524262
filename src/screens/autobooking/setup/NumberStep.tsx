import { StyleSheet, View } from 'react-native';
import type { FlowRoutes } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { mainToasts } from '@/core/toast';
import { useNetworkCheck } from '@/core/writes/networkCheck';
import { FailureGuard, QueryContent } from '@/ui/frame/QueryContent';
import { CTAButton } from '@/ui/kit/CTAButton';
import { InvertedRoundPlusIcon } from '@/ui/kit/InvertedRoundPlusIcon';
import { NumberSpinnerInput } from '@/ui/kit/NumberSpinnerInput';
import { P } from '@/ui/kit/P';
import { InvertedRoundMinusIcon } from '@/ui/kit/RoundIcons';
import { Spinner } from '@/ui/kit/Spinner';
import { JOBS_PER_SLOT, POSSIBLE_TRAVEL_TIMES, useProfileNumber } from '../numbers/NumberPicker';
import { DriveTimeImage, JobsPerSlotImage } from './pictures';
import { PictureStep } from './PictureStep';

export const DriveTimeLimitScreen = () => (
  <NumberStep
    progress="1/3"
    picture={<DriveTimeImage />}
    title="Drive Time Limit"
    text="Set how many minutes you’re willing to drive between two jobs."
    field="maxTravelTime"
    fallback={20}
    choices={POSSIBLE_TRAVEL_TIMES}
    label="Drive time limit"
    tooLow="Travel time can't be less than 10 minutes."
    tooHigh="The longest travel time is 45 minutes."
    next="AutobookingRecurringAvailability"
    testID="autobook-drive-time-limit-screen"
  />
);

export const JobsPerSlotScreen = () => (
  <NumberStep
    progress="1/4"
    picture={<JobsPerSlotImage />}
    pictureRatio={375 / 288}
    title="Jobs Per Slot"
    text="We’ll send your customers text messages and emails with a link to book into a 4-hour slot when you’re available and nearby."
    field="maxJobsPerSlot"
    fallback={5}
    choices={JOBS_PER_SLOT}
    label="Adjust jobs per slot"
    tooLow="Each slot must allow at least 1 job."
    tooHigh="Each slot can't have more than 6 jobs."
    next="AutobookingDriveTimeLimit"
    testID="autobook-jobs-per-slot-screen"
  />
);

type Props = Pick<
  Parameters<typeof PictureStep>[0],
  'progress' | 'picture' | 'pictureRatio' | 'title' | 'testID'
> &
  Pick<Parameters<typeof useProfileNumber>[0], 'field' | 'fallback'> & {
    text: string;
    choices: readonly number[];
    label: string;
    tooLow: string;
    tooHigh: string;
    next: keyof FlowRoutes;
  };

/** One number of the profile. "Next" saves what is shown, also when nobody has touched it. */
function NumberStep({
  text,
  field,
  fallback,
  choices,
  label,
  tooLow,
  tooHigh,
  next,
  ...page
}: Props) {
  const { navigate, rawNavigation } = useNavigation();
  const { checkNetworkBeforePress } = useNetworkCheck();
  const { profile, value, pick, isSaving, saveShown } = useProfileNumber({
    field,
    fallback,
    isZeroNone: true,
    failure: 'Could not save preferences',
  });
  const goOn = checkNetworkBeforePress(async () => {
    if ((await saveShown()) && rawNavigation.isFocused()) navigate(next);
  });
  const refuse = (message: string) => () => mainToasts.showToast(message, { mode: 'error' });
  const query = { query: profile, failure: 'Failed to load your settings' };

  return (
    <PictureStep {...page} header="Set Up Autobook" busy={isSaving}>
      <P align="center">{text}</P>
      <View style={styles.number}>
        <FailureGuard {...query}>
          <QueryContent {...query} waiting={<Spinner size="large" color="dark" />}>
            {() => (
              <NumberSpinnerInput
                accessibilityLabel={label}
                possibleValues={choices}
                value={value}
                onChange={pick}
                onRejectLow={refuse(tooLow)}
                onRejectHigh={refuse(tooHigh)}
                DecrementIcon={InvertedRoundMinusIcon}
                IncrementIcon={InvertedRoundPlusIcon}
              />
            )}
          </QueryContent>
        </FailureGuard>
      </View>
      <CTAButton testID="next-button" onPress={goOn}>
        Next
      </CTAButton>
    </PictureStep>
  );
}

// As high as the message of a failure.
const styles = StyleSheet.create({ number: { minHeight: 100, justifyContent: 'center' } });
