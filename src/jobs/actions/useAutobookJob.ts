import type { ApolloClient } from '@apollo/client';
import { useState } from 'react';
import { AvailabilityDocument } from '@/api/generated/Availability';
import { SetAppointmentsForAutobookingDocument } from '@/api/generated/SetAppointmentsForAutobooking';
import { TradespersonDetailsDocument } from '@/api/generated/TradespersonDetails';
import type { SetAppointmentsForAutobooking } from '@/api/types';
import { useDataClient } from '@/core/data/client';
import { useEvent } from '@/core/events';
import { useNavigation } from '@/core/navigation/useNavigation';
import { trackEvent } from '@/core/services/analytics';
import { addWeeks, startOfDay } from '@/core/time/dates';
import { mainToasts } from '@/core/toast';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { useWrite } from '@/core/writes/useWrite';
import { ask } from '@/device/ask';
import { now } from '@/device/clock';
import { autobook, explainRefusal, type AppointmentSelection } from './autobook';
import { refreshJob, staleAfter } from './jobWrites';

/** Has the server book the customer into the engineer's free slots. */
export function useAutobookJob(jobId: string, appointment: AppointmentSelection) {
  const client = useDataClient();
  const tellFailure = useTellFailure();
  const { navigate } = useNavigation();
  const emitAutobooked = useAutobookJobSuccess();
  const [isChecking, setIsChecking] = useState(false);

  const [submit, isSubmitting] = useWrite(SetAppointmentsForAutobookingDocument, {
    success: (answer) =>
      getFailed(answer).length > 0 ? undefined : "We'll get this job booked for you!",
    failure: 'Could not set job for autobooking',
    findMade: async (_variables, _before, client) =>
      (await refreshJob(jobId, client))?.appointment?.setForAutobooking ? {} : undefined,
    refetch: staleAfter.autobooked,
    onDone(answer) {
      const failed = getFailed(answer);
      if (failed.length === 0) return emitAutobooked();
      void ask('Autobooked Jobs', `Failed to set for autobooking. ${explainRefusal(failed)}`);
    },
  });

  const steps = {
    checkAvailability: () => {
      setIsChecking(true);
      return readAvailability(client).finally(() => setIsChecking(false));
    },
    ask,
    warn: (message: string) => mainToasts.showToast(message, { mode: 'error' }),
    track: trackEvent,
    setAvailability: () => navigate('EditAvailability'),
    submit: (appointmentIds: string[]) => submit({ appointmentIds }),
  };
  const [start] = useAsyncAction(() => autobook([appointment], steps), {
    onError: (error) => tellFailure(error, 'Could not check your availability'),
  });

  return [start, isChecking || isSubmitting] as const;
}

/** Listens for jobs handed to autobooking, for counters of other screens; returns what tells of one. */
export const useAutobookJobSuccess = (handler?: () => void) =>
  useEvent('autobook-job-success', handler);

const getFailed = ({ setAppointmentsForAutobooking }: SetAppointmentsForAutobooking) =>
  setAppointmentsForAutobooking?.failedAppointments ?? [];

const WEEKS = 4;

async function readAvailability(client: ApolloClient) {
  const today = startOfDay(now());
  const [slots, settings] = await Promise.all([
    client.query({
      query: AvailabilityDocument,
      variables: {
        startDateTime: today.toISOString(),
        endDateTime: addWeeks(today, WEEKS).toISOString(),
        isAvailable: true,
      },
      fetchPolicy: 'no-cache',
    }),
    // Without this answer there is no limit to compare with.
    client.query({ query: TradespersonDetailsDocument, errorPolicy: 'all' }),
  ]);
  return {
    freeSlots: slots.data?.tradesperson?.availabilities?.length ?? 0,
    maxJobsPerSlot: settings.data?.tradesperson?.maxJobsPerSlot,
  };
}
