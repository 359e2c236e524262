// Changes that wait to be saved together. The sheet saves each slot at once, so they stay empty so far.
import { createContext, useContext, useMemo, useReducer } from 'react';
import { SetAvailabilitiesDocument } from '@/api/generated/SetAvailabilities';
import { SetDefaultAvailabilitiesDocument } from '@/api/generated/SetDefaultAvailabilities';
import { useWrite } from '@/core/writes/useWrite';

/** A changed slot of one date. */
export type LocalModification = {
  id: string;
  startDateTime: string;
  endDateTime: string;
  isAvailable: boolean;
  maxJobsPerSlot?: number | null;
};
type Action =
  | { type: 'updateLocalModifications'; payload: LocalModification }
  | { type: 'clearLocalAvailabilities' };

/** One change for each slot, the latest last. */
export function stageChange(staged: LocalModification[], action: Action) {
  if (action.type === 'clearLocalAvailabilities') return [];
  const { payload } = action;
  return [...staged.filter((each) => each.startDateTime !== payload.startDateTime), payload];
}

type CalendarAvailability = {
  localModifications: LocalModification[];
  dispatch(action: Action): void;
  /** Resolves to whether nothing is left to save. */
  saveLocalModifications(): Promise<boolean>;
};

/** Without a provider nothing is staged. */
export const AvailabilityContext = createContext<CalendarAvailability>({
  localModifications: [],
  dispatch() {},
  saveLocalModifications: async () => true,
});
export const useCalendarAvailability = () => useContext(AvailabilityContext);

/** For the screen around an editor of dates, which provides it. */
export function useCreateCalendarAvailability(): CalendarAvailability {
  const [localModifications, dispatch] = useReducer(stageChange, []);
  const [write] = useWrite(SetAvailabilitiesDocument, {
    failure: 'Failed to save daily availability',
    event: [
      'Availability Edited',
      { default_availability: false, number_of_slots_updated: localModifications.length },
    ],
  });
  return useMemo(
    () => ({
      localModifications,
      dispatch,
      async saveLocalModifications() {
        if (localModifications.length === 0) return true;
        const updates = localModifications.map(({ startDateTime, endDateTime, ...slot }) => ({
          ...slot,
          dateTimeWindow: { startDateTime, endDateTime },
        }));
        if (!(await write({ updates }))) return false;
        dispatch({ type: 'clearLocalAvailabilities' });
        return true;
      },
    }),
    [localModifications, write],
  );
}

/** Each slot of the recurring week was saved on its own: this tells that the engineer agrees to the week. */
export function useWeeklyAvailabilityState() {
  const [write] = useWrite(SetDefaultAvailabilitiesDocument, {
    failure: 'Failed to save weekly availability',
    event: ['Availability Edited', { default_availability: true, number_of_slots_updated: 0 }],
  });
  return { saveWeeklyAvailability: () => write({ updates: [] }) };
}
