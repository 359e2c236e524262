/*
 * Moves a sample job on by changing it in place. `complete` runs `start` first, so a finished job
 * also has its travel and start times.
 */
import { subMinutes } from 'date-fns';
import type { Job } from '../store';
import { createReport } from './definitions';
import type { Random } from './random';

/** The engineer is there, and the job sheet half filled. */
export function start(job: Job, startedAt: Date) {
  job.startedTravelAt = subMinutes(startedAt, 20).toISOString();
  job.startedAt = startedAt.toISOString();
  fillJobSheet(job, 'half', startedAt);
}

export function complete(job: Job, startedAt: Date, completedAt: Date, { count }: Random) {
  start(job, startedAt);
  job.completedAt = completedAt.toISOString();
  job.completedBy = 'tradesperson';
  if (!job.jobSheet) return;

  // Counts 4, 16 and 28 are closed by the partner: the sheet stays half filled and is not
  // submitted.
  if (count('finished partner job') % 12 === 4) {
    job.completedBy = 'partner';
    return;
  }
  // Replaces the half-filled report from `start`.
  fillJobSheet(job, 'filled', completedAt);
  job.jobSheet.submittedAt = job.completedAt;
}

export function fillJobSheet(
  { jobSheet, contactList }: Job,
  progress: 'filled' | 'half',
  at: Date,
) {
  if (!jobSheet) return;
  jobSheet.report = createReport(jobSheet.definitionId, progress, contactList[0].fullName, at);
}
