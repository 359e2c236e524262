import { describe, expect, test } from 'vitest';
import type { AppointmentRecord, JobRecord } from './job';
import { disableNotApplicableActions, getBarActions, getContactActions } from './jobActions';
import { jobView } from './jobView';

const now = new Date('2025-06-04T13:00');
const tag = (name: string, label: string) => ({ name, label, style: 'grey' });

const service: JobRecord = {
  id: 'job',
  isPrivateJob: false,
  type: { name: 'boiler_service', group: 'service' },
  tags: [],
  contactList: [
    {
      id: 'contact',
      fullName: 'Ann Lee',
      customerId: 'customer',
      phoneNumberList: [{ id: 'p', label: 'mobile', phoneNumber: '07400 123456' }],
    },
  ],
};
const callout = { ...service, type: { name: 'heating_repair', group: 'repair' } };
const today = { startDateTime: '2025-06-04T12:00', endDateTime: '2025-06-04T16:00' };
const view = (changes: Partial<JobRecord> = {}, appointment?: Partial<AppointmentRecord>) =>
  jobView({ ...service, ...changes }, appointment as AppointmentRecord, now);

describe('the title', () => {
  const unnamed = { type: { group: 'repair' } };
  const boost = { name: 'boost', group: 'repair' };

  test.each([
    ['a callout', callout, 'Callout', 'Heating'],
    ['a recall by name', { type: { name: 'boiler_service_recall' } }, undefined, 'Recall'],
    ['another recall', { type: { name: 'gas_RECALL', group: 'service' } }, 'Recall', 'Service'],
    ['no type', { type: null }, undefined, 'Job'],
    ['an unnamed callout', unnamed, 'Callout', 'Job'],
    ['its tag', { type: boost, tags: [tag('type', 'POWER  BOOST')] }, 'Callout', 'Power  Boost'],
  ])('of %s', (_case, changes, mark, label) => {
    expect(view(changes)).toMatchObject({ mark, label });
  });

  test('the details leave a missing type out', () => {
    const job = { ...callout, ...unnamed };
    expect(jobView(job, null, now, 'details')).toMatchObject({ mark: 'Callout', label: undefined });
  });
});

test('the older details go by the appointment; without one the job is not booked', () => {
  const appointment = { windowStart: today.startDateTime, windowEnd: today.endDateTime };
  const older = (of?: object) => jobView(service, of as AppointmentRecord, now, 'olderDetails');
  expect(older(appointment).jobCategory).toBe('Booked Services');
  expect(older().jobCategory).toBe('Unbooked Services');
  expect(view({}, appointment).jobCategory).toBe('Unbooked Services');
});

test.each([
  ['27 days in autobook', {}, '2025-05-08T09:00', false],
  ['28 days in autobook', {}, '2025-05-07T22:00', true],
  ['booked since', { fulfillmentWindow: today }, '2025-05-07T22:00', false],
])('%s', (_case, changes, setForAutobookingAt, isLate) => {
  expect(view(changes, { setForAutobookingAt }).isLateInAutobook).toBe(isLate);
});

describe('costs pre-approval of a callout', () => {
  const approved = (boilerMake: string, validCost = 'YES') => ({
    ...callout,
    fulfillmentWindow: today,
    metadata: { costsPreApproval: { validCost, boilerMake, totalCost: '150.00' } },
  });

  test.each([
    ['with a make', approved('ideal'), 'Authorised, Ideal, £150.00'],
    ['without one', approved('None'), 'Authorised, £150.00'],
    ['refused', approved('ideal', 'NO'), undefined],
    ['not booked', { ...approved('ideal'), fulfillmentWindow: null }, undefined],
  ])('%s', (_case, job, label) => {
    expect(view(job).costsPreApprovalLabel).toBe(label);
  });
});

describe('the action bar', () => {
  const calendar = { canCall: true, canSMS: true, canReschedule: true };

  test.each([
    ['a completed job', { completedAt: 'x' }, calendar, ['Call', 'SMS']],
    ['an unbooked callout', callout, calendar, ['Call']],
    ['no wishes', {}, {}, ['Book', 'Call', 'Autobook', 'Decline']],
    [
      'what no rule decides',
      callout,
      { canEditDuration: true, canDelete: true, canSMS: true },
      ['Delete', 'DurationAndStart'],
    ],
  ])('%s', (_case, changes, asked, actions) => {
    expect(getBarActions(disableNotApplicableActions(asked, view(changes)))).toEqual(actions);
  });

  test('the lists of jobs go by the category for calls, too', () => {
    const options = disableNotApplicableActions(undefined, view(callout), false);
    expect(getBarActions(options)).toEqual(['Book', 'Decline']);
  });
});

test.each([
  ['a partner service', {}, ['Call', 'SMS', 'NoAccess']],
  ['the same completed', { completedAt: 'x' }, ['Call', 'SMS']],
  ['a callout', callout, ['Call', 'SMS']],
  ['a private service', { isPrivateJob: true }, ['Call', 'SMS', 'ContactInfo']],
  ['no contact', { contactList: [] }, ['NoAccess']],
])('the contact card of %s', (_case, changes, actions) => {
  expect(getContactActions(view(changes))).toEqual(actions);
});
