/*
 * Makes up earlier visits for jobs at even positions of the list whose address has a reference id.
 * The draws come from the shared random source, so changing their number or order changes whatever
 * is drawn afterwards.
 */
import { subDays } from 'date-fns';
import type { Job, Visit } from '../store';
import type { Random } from './random';
import texts from './texts.json';

/** What partners know of earlier work at the homes they insure: of every second one. */
export function createVisits(jobs: Job[], random: Random): Visit[] {
  return jobs
    .filter(({ address }, index) => address?.referenceId && index % 2 === 0)
    .flatMap((job) =>
      Array.from({ length: random.whole(1, 3) }, (_, index) => {
        // Drawn for a service too, although its three fields stay null, so each visit takes the
        // same two draws.
        const { fault, action, parts } = random.pick(texts.faults);
        const isService = random.chance(0.4);
        // Three visits lie 200, 400 and 600 days before the job was created.
        return {
          addressReferenceId: job.address!.referenceId!,
          tags: [
            { name: 'id', label: `${120_000 + random.count('visit') * 3}`, style: 'grey' },
            { name: 'type', label: isService ? 'SERVICE' : 'REPAIR', style: 'teal' },
          ],
          appointmentDate: subDays(new Date(job.createdAt), 200 * (index + 1)).toISOString(),
          jobTypeGroup: isService ? 'service' : 'repair',
          faultFound: isService ? null : fault,
          actionTaken: isService ? null : action,
          partsReplaced: isService ? null : parts,
        };
      }),
    );
}
