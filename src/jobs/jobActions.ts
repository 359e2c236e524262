import { canCall, canSMS } from '@/customers/phoneNumbers';
import type { IconName } from '@/ui/theme/icons';
import type { MessageColorKey } from '@/ui/theme/tokens';
import type { JobView } from './jobView';
import type { JobAction, JobCategory } from './rules';

/** The switches of a card's action bar; absent means off. */
export type JobActionOptions = {
  canBook?: boolean;
  canReschedule?: boolean;
  canCall?: boolean;
  canSMS?: boolean;
  canAutobook?: boolean;
  canNoAccess?: boolean;
  canDecline?: boolean;
  canDelete?: boolean;
  canEditDuration?: boolean;
  /** How often the customer must have been called before a No Access report. */
  noAccessCallAttempts?: number;
};
type Switch = Exclude<keyof JobActionOptions, 'noAccessCallAttempts'>;

type Action = {
  label: string;
  icon: IconName;
  testID?: string;
  /** Where it isn't the surface's own colour. */
  color?: MessageColorKey;
};

export type JobActionName =
  | JobAction
  | 'StartTime'
  | 'Duration'
  | 'Reset'
  | 'ContactInfo'
  | 'Directions';

/** Everything that can be done with a job, as every surface names and draws it. */
export const jobActions: Record<JobActionName, Action> = {
  Book: { label: 'Book', icon: 'calendar', testID: 'book-job-button' },
  Reschedule: { label: 'Reschedule', icon: 'calendar', testID: 'reschedule-job-button' },
  Call: { label: 'Call', icon: 'phone' },
  SMS: { label: 'SMS', icon: 'sms' },
  Autobook: { label: 'Autobook', icon: 'robot', testID: 'autobook-job-button' },
  NoAccess: { label: 'No Access', icon: 'noAccess' },
  Decline: { label: 'Decline', icon: 'cross', testID: 'decline-job-button', color: 'error' },
  Delete: { label: 'Delete', icon: 'cross', color: 'error' },
  DurationAndStart: {
    label: 'Duration & Start time',
    icon: 'clock',
    testID: 'duration-and-start-time-button',
  },
  StartTime: { label: 'Set Start time', icon: 'clock' },
  Duration: { label: 'Set Duration', icon: 'timer' },
  Reset: { label: 'Reset', icon: 'calendarChecked' },
  ContactInfo: { label: 'Contact Info', icon: 'contact' },
  Directions: { label: 'Get Directions', icon: 'navigate' },
};

/** The action bar's switches, in the bar's order. */
const SWITCHES: Record<Switch, JobAction> = {
  canBook: 'Book',
  canReschedule: 'Reschedule',
  canCall: 'Call',
  canSMS: 'SMS',
  canAutobook: 'Autobook',
  canNoAccess: 'NoAccess',
  canDecline: 'Decline',
  canDelete: 'Delete',
  canEditDuration: 'DurationAndStart',
};

export const getBarActions = (options: JobActionOptions) =>
  (Object.keys(SWITCHES) as Switch[]).filter((name) => options[name]).map((name) => SWITCHES[name]);

/** The switches that a job's category decides; the others stay as the caller sets them. */
const RULED: Switch[] = [
  'canBook',
  'canReschedule',
  'canCall',
  'canSMS',
  'canAutobook',
  'canDecline',
];

/** The asked-for actions that the job allows; all that it allows when none are asked for. */
export function disableNotApplicableActions(
  actions: JobActionOptions = {},
  { actionList, primaryContact }: Pick<JobView, 'actionList' | 'primaryContact'>,
  shouldIgnoreJobCategoryForCallAction = true,
): JobActionOptions {
  const isAllowed = (name: Switch) =>
    name === 'canCall' && shouldIgnoreJobCategoryForCallAction
      ? canCall(primaryContact)
      : actionList.includes(SWITCHES[name]);

  const asksForNone = Object.keys(actions).length === 0;
  const ruled = RULED.map((name) => [name, (asksForNone || actions[name]) && isAllowed(name)]);
  return { ...actions, ...Object.fromEntries(ruled) };
}

/** What the appointment card of the job details offers. */
export const appointmentActions: Record<JobCategory, JobActionName[]> = {
  'Unbooked Services': ['Autobook', 'Decline'],
  'Unbooked Callouts': ['Decline'],
  'Could not be Autobooked': ['Decline'],
  'Booked Services': ['Reschedule', 'StartTime'],
  'Booked Callouts': ['Reschedule', 'StartTime'],
  'Booked Private': ['Reschedule', 'StartTime', 'Reset'],
  'Unbooked Private': [],
  Completed: [],
  Unknown: [],
};

/** What the contact card of the job details offers. */
export function getContactActions({ job, primaryContact, isComplete }: JobView): JobActionName[] {
  const { isPrivateJob, type } = job;
  const offers: [JobActionName, boolean][] = [
    ['Call', canCall(primaryContact)],
    ['SMS', canSMS(primaryContact)],
    ['ContactInfo', isPrivateJob && Boolean(primaryContact?.customerId)],
    ['NoAccess', !isPrivateJob && type?.group === 'service' && !isComplete],
  ];
  return offers.filter(([, isOffered]) => isOffered).map(([name]) => name);
}
