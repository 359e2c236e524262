import type { Answer } from '@/device/ask';
import { counted } from '@/ui/counted';

/** An appointment picked for autobooking. */
export type AppointmentSelection = {
  appointmentID: string;
  /** The gateway's verdict: a customer without mobile number and e-mail address can't be asked. */
  canBeAutobooked?: boolean | null;
};

const UNREACHABLE = 'Jobs without a valid email address or mobile number can’t be Autobooked.';
const NO_ROOM = 'Increase your availability to set more jobs for autobooking.';

/** Why Autobook didn't take these. */
export const explainRefusal = (refused: Pick<AppointmentSelection, 'canBeAutobooked'>[]) =>
  [
    refused.some(({ canBeAutobooked }) => canBeAutobooked) && NO_ROOM,
    refused.some(({ canBeAutobooked }) => !canBeAutobooked) && UNREACHABLE,
  ]
    .filter(Boolean)
    .join(' ');

/** How many free slots autobooking needs to place that many jobs: over four weeks, or `recurring` each week. */
export function calculateRecommendedSlots(
  jobs: number,
  jobsPerSlot: number,
  { recurring = false, minSlots = 0 } = {},
) {
  const slots = (1.5 * jobs) / jobsPerSlot;
  return Math.max(minSlots, Math.ceil(recurring ? slots / 4 : slots));
}

/** Without `maxJobsPerSlot` the engineer has set no limit to compare with. */
type Availability = { freeSlots: number; maxJobsPerSlot?: number | null };

type Steps = {
  checkAvailability(): Promise<Availability>;
  ask(title: string, message: string, answers: Answer[]): Promise<number>;
  warn(message: string): void;
  track(event: string): void;
  setAvailability(): void;
  submit(appointmentIds: string[]): Promise<unknown>;
};

/** From the press to the write: what speaks against it is asked first, and each answer may end it. */
export async function autobook(
  selected: AppointmentSelection[],
  { checkAvailability, ask, warn, track, setAvailability, submit }: Steps,
) {
  if (selected.length === 0) return warn('Select jobs to Autobook');
  const bookable = selected.filter(({ canBeAutobooked }) => canBeAutobooked);

  const { freeSlots, maxJobsPerSlot } = await checkAvailability();
  const recommended =
    maxJobsPerSlot && calculateRecommendedSlots(bookable.length, maxJobsPerSlot, { minSlots: 3 });
  if (recommended && freeSlots < recommended) {
    track('Bulk Autobook - insufficient availability');
    const answer = await ask(
      'Not Enough Slots Available',
      `We recommend you have at least ${recommended} slots available over the next 4 weeks to Autobook these jobs`,
      [{ text: 'Ignore' }, { text: 'Set Availability' }],
    );
    if (answer === 1) {
      track('Bulk Autobook - setting availability');
      return setAvailability();
    }
    if (answer !== 0) return;
    track('Bulk Autobook - ignored availability warning');
  }

  if (bookable.length === 0) return warn('No mobile or email available for this customer.');
  if (bookable.length < selected.length) {
    const answer = await ask('Some jobs can’t be Autobooked.', UNREACHABLE, [
      { text: 'Cancel', style: 'cancel' },
      { text: `Autobook ${counted(bookable.length, 'job')}` },
    ]);
    if (answer !== 1) return;
  }
  await submit(bookable.map(({ appointmentID }) => appointmentID));
}
