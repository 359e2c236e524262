import { jobTypeLabels } from '@/api/jobTypes';
import { differenceInCalendarDays, format, parseISO } from '@/core/time/dates';
import { getFriendlySlotName, type SlotShape } from '@/core/time/slots';
import { now } from '@/device/clock';
import type { NotificationContext, NotificationKind } from './feed';

/** A piece of the text; a piece in a list of its own stands in bold. */
type Run = string | [bold: string];

type Message = {
  text: Run[];
  /** What leads to the notification's job. */
  action?: string;
};

type Describe = (context: NotificationContext, shape?: readonly SlotShape[]) => Message;

/** What a notification tells the engineer, and what can be done about it. */
export const toMessage: Describe = (context, shape) => messages[context.type](context, shape);

const toCancellation: Describe = (context, shape) => {
  const { contactFullName, appointmentFulfillmentWindowStart: start } = context;
  const time = formatSlot(start, shape, ', ');
  return {
    text: [
      '❌ Your job for ',
      [contactFullName ?? ''],
      ` in ${context.addressPostcode ?? ''}, on`,
      [time && ` ${time}`],
      ' has been cancelled.',
    ],
  };
};

const messages: Record<NotificationKind, Describe> = {
  comm_ig11: (context) => ({
    text: [
      '🔧 You have a ',
      [`new ${context.jobType?.toLowerCase() || 'job'}`],
      '. ',
      context.jobReferenceId ? `(ID: ${context.jobReferenceId}). ` : '',
      getAdvice(context),
    ],
    action: 'View new job',
  }),
  comm_ac42: (context, shape) => ({
    text: [
      '🗓 ',
      [(jobTypeLabels as Record<string, string | undefined>)[context.jobType ?? ''] ?? ''],
      ` in ${context.addressPostcode ?? ''}, for `,
      [context.contactFullName ?? ''],
      ' booked on ',
      [formatSlot(context.appointmentFulfillmentWindowStart, shape, ', ')],
      '.',
    ],
    action: 'View booking',
  }),
  comm_dg92: toCancellation,
  comm_dg93: toCancellation,
  comm_dg94: ({ jobReferenceId }) => ({
    text: [
      '❌ Callout reference: ',
      [jobReferenceId ?? ''],
      ' has now been cancelled. No further action is required.',
    ],
  }),
  comm_sc95: (context, shape) => ({
    text: [
      '❌ Your job for ',
      [context.contactFullName ?? ''],
      ` in ${context.addressPostcode ?? ''}, `,
      [formatSlot(context.appointmentFulfillmentWindowStart, shape, ' ', formatNearDay)],
      ' has been rescheduled to ',
      [formatSlot(context.rescheduledTo?.startDatetime, shape, ' ')],
      '.',
    ],
  }),
  generic: ({ messageText }) => ({ text: [messageText ?? ''] }),
};

function getAdvice(context: NotificationContext) {
  const start = toDate(context.appointmentFulfillmentWindowStart);
  if (!start || !context.appointmentFulfillmentWindowEnd) return 'Please respond within 60 minutes';

  const days = differenceInCalendarDays(start, now());
  if (days > 2) return '';
  const advice =
    days < 0
      ? 'Set a new appointment from the job if necessary.'
      : 'If the date is not suitable, you can reschedule it from the job.';
  return `${advice} Please contact Brightwell Cover if you are unable to accept it.`;
}

/** "Mon 3 Jun, Morning". The part of the day is missing until the gateway has told when each begins. */
function formatSlot(
  start: string | null | undefined,
  shape: readonly SlotShape[] | undefined,
  comma: string,
  formatStart = formatDay,
) {
  const date = toDate(start);
  return date
    ? [formatStart(date), getFriendlySlotName(start, shape)].filter(Boolean).join(comma)
    : '';
}

const formatDay = (date: Date) => format(date, 'EEE d MMM');

const formatNearDay = (date: Date) =>
  ['today', 'tomorrow'][differenceInCalendarDays(date, now())] ?? `on ${formatDay(date)}`;

function toDate(text: string | null | undefined) {
  const date = parseISO(text ?? '');
  return Number.isNaN(date.getTime()) ? undefined : date;
}
