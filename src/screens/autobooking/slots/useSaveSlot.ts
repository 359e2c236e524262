import { SetAvailabilitiesDocument } from '@/api/generated/SetAvailabilities';
import { SetDefaultAvailabilitiesDocument } from '@/api/generated/SetDefaultAvailabilities';
import type { SlotAvailabilityParams } from '@/core/navigation/routes';
import { useIsMounted } from '@/core/react/useIsMounted';
import { trackEvent } from '@/core/services/analytics';
import { useWrite } from '@/core/writes/useWrite';
import { getSlotEvent, type SlotChange } from './slotEvent';

const told = {
  success: 'Maximum jobs per slot saved',
  failure: 'Failed to save maximum jobs per slot',
};

/** Saves one slot, of every week or of its date. Resolves to nothing after a failure. */
export function useSaveSlot(params: SlotAvailabilityParams) {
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
