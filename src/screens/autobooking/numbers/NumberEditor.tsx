import { mainToasts } from '@/core/toast';
import { EditorScreen } from '@/ui/frame/EditorScreen';
import { USUAL_JOBS_PER_SLOT } from '../slots/slots';
import {
  JOBS_PER_SLOT,
  NumberPicker,
  POSSIBLE_TRAVEL_TIMES,
  useProfileNumber,
} from './NumberPicker';

/** How far the engineer will drive between two jobs. */
export const EditMaxTravelTimeScreen = () => (
  <NumberEditor
    title="Max drive time"
    testID="screen-editMaxTravelTime"
    field="maxTravelTime"
    fallback={20}
    choices={POSSIBLE_TRAVEL_TIMES}
    unit="mins"
    success="Maximum travel time saved"
    failure="Failed to save maximum travel time"
  />
);

/** How many jobs autobooking may put into one slot. */
export const EditMaxJobsPerSlotScreen = () => (
  <NumberEditor
    title="Maximum jobs per slot"
    testID="screen-editMaxJobsPerSlot"
    field="maxJobsPerSlot"
    fallback={USUAL_JOBS_PER_SLOT}
    isZeroNone
    choices={JOBS_PER_SLOT}
    success="Maximum jobs per slot saved"
    failure="Failed to save maximum jobs per slot"
  />
);

type Props = Parameters<typeof useProfileNumber>[0] & {
  title: string;
  choices: readonly number[];
  unit?: string;
  success: string;
  testID: string;
};

function NumberEditor({ title, testID, choices, unit, success, ...options }: Props) {
  const number = useProfileNumber(options);

  async function save() {
    if (!(await number.savePicked())) return undefined;
    mainToasts.showToast(success, { mode: 'success' });
    return true;
  }
  return (
    <EditorScreen
      look="modal"
      title={title}
      testID={testID}
      // Before that there is nothing to save.
      save={number.profile.data && save}
    >
      <NumberPicker number={number} choices={choices} unit={unit} label={title} />
    </EditorScreen>
  );
}
