import type { UpdateJobDurationAndStartTimeInput } from '@/api/types';
import { activeRouteName } from '@/core/stores';
import type { JobRecord } from '../job';
import { identifyJob } from '../jobEvents';
import { findTag } from '../labels';
import type { DurationFormMode } from './durationForm';

type Event = [name: string, properties: object];

const identifyPartner = ({ brand, tags }: JobRecord) => ({
  brand: brand?.name ?? null,
  partner_name: findTag(tags, 'brand')?.label ?? null,
});
const hadDuration = ({ duration }: JobRecord) => ({ is_duration_existing: Boolean(duration) });
const hadStart = ({ startTime }: JobRecord) => ({ is_start_time_existing: Boolean(startTime) });

type Planned = Pick<UpdateJobDurationAndStartTimeInput, 'startLabel' | 'startTime'>;
const startOf = ({ startLabel, startTime }: Planned) => ({
  start_time: startTime ?? null,
  start_time_modifier: startLabel ?? null,
});

/** The engineer opens the form. */
export function toOpenedEvent(mode: DurationFormMode, job: JobRecord): Event {
  const screen = { screen_name: activeRouteName() };
  switch (mode) {
    case 'duration':
      return [
        'Booking Duration Update Started',
        { ...identifyJob(job), ...screen, ...hadDuration(job), duration: job.duration ?? null },
      ];
    case 'start-time':
      return [
        'Booking Start Time Update Started',
        { ...identifyJob(job), ...screen, ...hadStart(job), ...startOf(job) },
      ];
    default:
      return [
        'Booking duration and time update started',
        {
          ...identifyJob(job),
          ...identifyPartner(job),
          ...hadStart(job),
          ...hadDuration(job),
          is_reschedule: false,
        },
      ];
  }
}

type Saved = {
  input: UpdateJobDurationAndStartTimeInput;
  typeDuration: number;
  /** Since the form was opened. */
  seconds: number;
};

/** The form is saved; `job` is the job as it was before. */
export function toSavedEvent(
  mode: DurationFormMode,
  job: JobRecord,
  { input, typeDuration, seconds }: Saved,
): Event {
  const { duration } = input;
  const screen = { screen_name: activeRouteName() };
  switch (mode) {
    case 'duration':
      return [
        'Booking Duration Update Completed',
        { ...identifyJob(job), ...screen, ...hadDuration(job), duration },
      ];
    case 'start-time':
      return [
        'Booking Start Time Update Completed',
        { ...identifyJob(job), ...screen, ...hadStart(job), ...startOf(input) },
      ];
    default:
      return [
        'Booking duration and time update completed',
        {
          ...identifyJob(job),
          ...identifyPartner(job),
          ...startOf(input),
          duration,
          ...hadStart(job),
          ...hadDuration(job),
          time_to_complete_s: seconds,
          duration_changed_from_default: duration !== typeDuration,
          selected_screen_name: activeRouteName(),
        },
      ];
  }
}
