import { DeclineJobsDocument } from '@/api/generated/DeclineJobs';
import { SetAppointmentsForAutobookingDocument } from '@/api/generated/SetAppointmentsForAutobooking';
import type { DeclineJobs, SetAppointmentsForAutobooking } from '@/api/types';
import { useWrite } from '@/core/writes/useWrite';
import { ask } from '@/device/ask';
import { explainRefusal } from './autobook';
import { refreshJob, staleAfter } from './jobWrites';
import { DeclineJobsError, isGone, toRecords } from './removeJob';

type Answer = SetAppointmentsForAutobooking;

/** An unbooked job as its list names it. */
type Listed = { id: string; jobId: string };

/** Turns many of a partner's jobs down at once, without a question. Resolves to nothing after a failure. */
export function useDeclineJobs(listed: Listed[], success: string) {
  const [write, busy] = useWrite(DeclineJobsDocument, {
    success,
    failure: 'Could not decline jobs',
    reportAs: (error) => DeclineJobsError.from(error, 'Bulk Decline'),
    async findMade({ ids }, _before, client) {
      const asked = [ids].flat();
      const gone = await Promise.all(asked.map((id) => isGone(id, client)));
      return gone.every(Boolean) ? toDeclined(asked) : undefined;
    },
    // One that is gone already would make the gateway refuse those that were chosen since.
    async change({ declineJobs }, { ids }, client) {
      const gone = declineJobs?.ids ?? [];
      const left = [ids].flat().filter((id) => !gone.includes(id));
      if (left.length > 0)
        await client.mutate({ mutation: DeclineJobsDocument, variables: { ids: left } });
      return toDeclined([...gone, ...left]);
    },
    evict: ({ declineJobs }) =>
      (declineJobs?.ids ?? []).flatMap((id) =>
        toRecords(id, listed.find(({ jobId }) => jobId === id)?.id),
      ),
    refetch: staleAfter.removed,
  });
  return [(jobs: Listed[]) => write({ ids: jobs.map(({ jobId }) => jobId) }), busy] as const;
}

const toDeclined = (ids: string[]): DeclineJobs => ({
  declineJobs: { __typename: 'DeclineJobsMutationResult', ids },
});

type Words = { success?: string; failure: string };

/**
 * Has the server book many customers into the engineer's free slots. It takes as many as there is room
 * for; the engineer is told of the others. Resolves to both, or to nothing after a failure.
 */
export function useAutobookJobs(listed: Listed[], { success, failure }: Words) {
  const [write, busy] = useWrite(SetAppointmentsForAutobookingDocument, {
    success: (answer) => (read(answer).failed.length > 0 ? undefined : success),
    failure,
    async findMade({ appointmentIds }, _before, client): Promise<Answer | undefined> {
      const sent = listed.filter(({ id }) => appointmentIds.includes(id));
      const jobs = await Promise.all(sent.map(({ jobId }) => refreshJob(jobId, client)));
      const appointments = jobs.flatMap((job) => job?.appointment ?? []);
      const isTaken = ({ setForAutobooking }: (typeof appointments)[number]) => setForAutobooking;
      return appointments.some(isTaken)
        ? {
            setAppointmentsForAutobooking: {
              __typename: 'SetAutobookingMutationResult',
              changedAppointments: appointments.filter(isTaken),
              failedAppointments: appointments.filter((appointment) => !isTaken(appointment)),
            },
          }
        : undefined;
    },
    refetch: staleAfter.autobooked,
  });

  async function send(jobs: Listed[]) {
    const answer = await write({ appointmentIds: jobs.map(({ id }) => id) });
    if (!answer) return undefined;
    const { changed, failed } = read(answer);
    if (failed.length > 0)
      await ask(
        'Autobooked Jobs',
        `${changed.length} appointments out of the ${changed.length + failed.length} selected were set for autobooking. ${explainRefusal(failed)}`,
        [{ text: 'OK' }],
      );
    return { changed, failed };
  }
  return [send, busy] as const;
}

const read = ({ setAppointmentsForAutobooking: answer }: Answer) => ({
  changed: answer?.changedAppointments ?? [],
  failed: answer?.failedAppointments ?? [],
});
