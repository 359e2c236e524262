import type { UpdateJobDurationAndStartTimeInput } from '@/api/types';
import type { JobRecord } from '../job';

export type DurationFormMode = 'duration-and-start-time' | 'duration' | 'start-time';

/** "before", "at" or "after" a quarter of an hour; the three are set and cleared together. */
export type Start = { startLabel: string; hour?: number; minute?: number };
export type DurationForm = Start & { duration: number };

export const DURATION_HOURS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];
export const QUARTERS = [0, 15, 30, 45];
export const START_LABELS = ['before', 'at', 'after'];
export const START_HOURS = [8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20];

export const emptyStart: Start = { startLabel: '' };

export type Planned = Pick<JobRecord, 'duration' | 'startTime' | 'startLabel'>;

/** The start that the form opens with: the job's own, else what was chosen before and not saved. */
export function toStart({ startTime, startLabel }: Planned, before = emptyStart): Start {
  const [hour, minute] = startTime?.split(':').map(Number) ?? [before.hour, before.minute];
  return { startLabel: startLabel || before.startLabel, hour, minute };
}

/** Clearing one part clears all; a first hour needs a minute and a label to mean something. */
export function changeStart(start: Start, change: Partial<Start>): Start {
  const isCleared = Object.values(change).some((value) => value === undefined || value === '');
  if (isCleared) return emptyStart;
  const next = { ...start, ...change };
  if (change.hour === undefined) return next;
  return { ...next, minute: next.minute ?? 0, startLabel: next.startLabel || 'at' };
}

const twoDigits = (value: number) => `${value}`.padStart(2, '0');

const toTime = ({ hour, minute }: Start) =>
  hour === undefined || minute === undefined ? '' : `${twoDigits(hour)}:${twoDigits(minute)}`;

/** "at 09:30", once all three are set. */
export const formatStart = (start: Start) =>
  start.startLabel && toTime(start) ? `${start.startLabel} ${toTime(start)}` : '';

/**
 * What is saved. The gateway takes all three values at once, so those that the form doesn't show
 * come from the job as it is now: a start time removed meanwhile must not come back.
 */
export function toDurationInput(
  mode: DurationFormMode,
  form: DurationForm,
  job: Planned,
  typeDuration: number,
): UpdateJobDurationAndStartTimeInput {
  const time = toTime(form);
  return {
    duration: mode === 'start-time' ? job.duration || typeDuration : form.duration,
    startLabel: mode === 'duration' ? (job.startLabel ?? '') : form.startLabel,
    startTime: mode === 'duration' ? (job.startTime ?? null) : time ? `${time}:00` : null,
  };
}
