import {
  format,
  formatDate,
  formatDateWithComma,
  formatDay,
  formatISODay,
  getTimePeriod,
  parseISO,
  TimePeriod,
} from '@/core/time/dates';
import { getFriendlySlotName, type SlotShape } from '@/core/time/slots';
import type { JobRecord, JobWindow } from './job';
import type { JobStatus } from './rules';

/** A start agreed on within the window: "after" "09:30:00". */
type Start = Pick<JobRecord, 'startTime' | 'startLabel'>;

/** The start, if it still holds. One outside the window dates from before the job was moved. */
export function getAgreedStart({ startTime, startLabel }: Start, window?: JobWindow | null): Start {
  if (startTime && window?.startDateTime && window.endDateTime) {
    const [opens, closes] = [parseISO(window.startDateTime), parseISO(window.endDateTime)];
    const start = parseISO(`${formatISODay(opens)}T${startTime}`);
    const isWithin =
      startLabel === 'before' ? start > opens && start <= closes : start >= opens && start < closes;
    if (!isWithin) return {};
  }
  return { startTime, startLabel };
}

type Booking = Start & {
  fulfillmentWindow?: JobWindow | null;
  /** The day's windows, from the server's configuration. */
  dailySlotShape?: readonly SlotShape[];
  shouldShowDate?: boolean;
  /** Off: the window isn't told; a start time always is. */
  shouldShowTime?: boolean;
};

type Style = {
  date(start: Date): string | undefined;
  /** Tells the window of a job without a start time of its own. */
  window?(start: Date, end: Date, slot: string): string;
  join?(date: string, time: string, hasStartTime: boolean): string;
};

const hour = (date: Date) => format(date, 'HH');
const isSameHour = (start: Date, end: Date) => hour(start) === hour(end);

/** How the app's surfaces write when a job is booked. */
const STYLES = {
  /** Tue 4 Jun, Morning */
  card: {
    date: formatDate,
    window: (start, end, slot) => (isSameHour(start, end) ? `${hour(start)}:00` : slot),
  },
  /** Tue, 4 Jun */
  brandCard: { date: formatDateWithComma },
  /** Tue, 04 Jun, Morning */
  appointmentCard: {
    date: (start) => formatDay(start, 'EEE, dd MMM'),
    window: (_start, _end, slot) => slot,
  },
  /** Tue 04 Jun Morning (8-12) */
  olderDetails: {
    date: (start) => format(start, 'EEE dd MMM'),
    window: (start, end, slot) => `${slot} (${format(start, 'H')}-${format(end, 'H')})`.trim(),
    join: (date, time) => `${date} ${time}`,
  },
  /** Tue 04 Jun 2024 */
  history: { date: (start) => format(start, 'EEE dd MMM yyyy') },
  /** Today (08-12) */
  olderCard: {
    date: (start) =>
      getTimePeriod(start) === TimePeriod.Today ? 'Today' : format(start, 'EEE dd MMM'),
    window: (start, end) =>
      isSameHour(start, end) ? `${hour(start)}:00` : `${hour(start)}-${hour(end)}`,
    join: (date, time, hasStartTime) => (hasStartTime ? `${date}, ${time}` : `${date} (${time})`),
  },
} satisfies Record<string, Style>;

/** When a job is booked, in the style of one surface. Without a booking there is no text. */
export function formatBookingDateTime(surface: keyof typeof STYLES, booking: Booking) {
  const { fulfillmentWindow, dailySlotShape } = booking;
  const { shouldShowDate = true, shouldShowTime = true } = booking;
  const { startTime, startLabel } = getAgreedStart(booking, fulfillmentWindow);
  const style: Style = STYLES[surface];
  const start = fulfillmentWindow?.startDateTime;
  const end = fulfillmentWindow?.endDateTime;

  const getTime = () => {
    if (startTime) return `${startLabel ?? ''} ${startTime.slice(0, 5)}`.trim();
    if (!shouldShowTime || !style.window || !start || !end) return '';
    const slot = getFriendlySlotName(start, dailySlotShape);
    return style.window(parseISO(start), parseISO(end), slot);
  };

  const time = getTime();
  if (!shouldShowDate) return time;
  if (!start) return '';
  const date = style.date(parseISO(start)) ?? '';
  if (!time) return date;
  return style.join?.(date, time, Boolean(startTime)) ?? `${date}, ${time}`;
}

type BookingStatus = Booking & { jobStatus: JobStatus; shouldShowStatusName?: boolean };

/** The status on a job card: "Booked, Morning". */
export function getStatusLabel(status: BookingStatus, surface: 'card' | 'olderCard' = 'card') {
  const { jobStatus, shouldShowStatusName = true, shouldShowDate = false } = status;
  if (jobStatus !== 'Booked' && jobStatus !== 'Booking') return jobStatus;

  const time = formatBookingDateTime(surface, { ...status, shouldShowDate });
  return [shouldShowStatusName && jobStatus, time].filter(Boolean).join(', ');
}

/** The status on the brand card: for a booked job, its day. */
export const formatJobStatus = (jobStatus: JobStatus, fulfillmentWindow?: JobWindow | null) =>
  jobStatus === 'Booked'
    ? formatBookingDateTime('brandCard', { fulfillmentWindow }) || jobStatus
    : jobStatus;
