import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SetAvailabilitiesDocument } from '@/api/generated/SetAvailabilities';
import { SetDefaultAvailabilitiesDocument } from '@/api/generated/SetDefaultAvailabilities';
import type { SlotAvailabilityParams } from '@/core/navigation/routes';
import { useRouteParams } from '@/core/navigation/useNavigation';
import { useIsMounted } from '@/core/react/hooks';
import { trackEvent } from '@/core/services/analytics';
import { useWrite } from '@/core/writes/useWrite';
import { EditorScreen } from '@/ui/frame/EditorScreen';
import { Checkbox } from '@/ui/kit/Checkbox';
import { Heading2 } from '@/ui/kit/Heading';
import { InvertedRoundPlusIcon } from '@/ui/kit/InvertedRoundPlusIcon';
import { NumberSpinnerInput } from '@/ui/kit/NumberSpinnerInput';
import { P } from '@/ui/kit/P';
import { InvertedRoundMinusIcon } from '@/ui/kit/RoundIcons';
import { theme } from '@/ui/theme';
import { JOBS_PER_SLOT } from '../numbers/NumberPicker';
import { getSlotEvent, type SlotChange } from './slotEvent';
import { USUAL_JOBS_PER_SLOT } from './slots';

/** Whether the engineer works then, and how many jobs fit in. */
export function SlotAvailabilityScreen() {
  const params = useRouteParams('SlotAvailability');
  const { weekday, startHour, endHour, ...stored } = params.slot;
  const [isAvailable, setIsAvailable] = useState(stored.isAvailable);
  const [chosen, setChosen] = useState(stored.maxJobsPerSlot);
  // A closed slot may have no number yet: as long as it stays closed it needs none.
  const maxJobsPerSlot = isAvailable ? chosen || USUAL_JOBS_PER_SLOT : chosen;
  const save = useSaveSlot(params);

  return (
    <EditorScreen
      title="Slot Availability"
      look="modal"
      save={() => save({ isAvailable, maxJobsPerSlot })}
      testID="slot-availability-screen"
    >
      <View style={styles.content}>
        <Heading2 align="center">
          {weekday} ({startHour}-{endHour})
        </Heading2>
        <View style={styles.switch}>
          <Checkbox
            label="Available on this slot"
            isSelected={isAvailable}
            onPress={() => setIsAvailable(!isAvailable)}
            paddingHorizontal={4}
          />
        </View>
        {isAvailable && (
          <>
            <Heading2 align="center">Jobs Per Slot</Heading2>
            <P align="center">
              We'll send your customers text messages and emails with a link to book into a 4-hour
              slot when you're available and nearby
            </P>
            <NumberSpinnerInput
              accessibilityLabel="Adjust jobs per slot"
              possibleValues={JOBS_PER_SLOT}
              value={maxJobsPerSlot}
              onChange={setChosen}
              DecrementIcon={InvertedRoundMinusIcon}
              IncrementIcon={InvertedRoundPlusIcon}
            />
          </>
        )}
      </View>
    </EditorScreen>
  );
}

const told = {
  success: 'Maximum jobs per slot saved',
  failure: 'Failed to save maximum jobs per slot',
};

/** Saves one slot, of every week or of its date. Resolves to nothing after a failure. */
function useSaveSlot(params: SlotAvailabilityParams) {
  const [saveWeekly] = useWrite(SetDefaultAvailabilitiesDocument, told);
  const isOpen = useIsMounted();
  const [saveDaily] = useWrite(SetAvailabilitiesDocument, {
    ...told,
    // It answers the whole day. Who didn't wait for that may have saved another slot of it since.
    refetch: () => (isOpen.current ? [] : ['Availabilities']),
  });

  return async (change: SlotChange) => {
    const { category, slot } = params;
    const update = { id: slot.id, ...change };
    const answer =
      category === 'weekly'
        ? await saveWeekly({ updates: [update] })
        : await saveDaily({ updates: [{ ...update, dateTimeWindow: slot.dateTimeWindow }] });
    const event = answer && getSlotEvent(params, change);
    if (event) trackEvent('Max jobs in slot updated', event);
    return answer;
  };
}

const { space, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  content: { gap: space[4], padding: space[4] },
  switch: { borderRadius: borderRadius.medium, overflow: 'hidden' },
});
