import { jobTypeLabels, type JobTypeKey } from '../jobTypes';
import { ContactType, OwnershipType } from '../types';
import { defineFactory, pick, random } from './factory';

export const getOwnershipType = () => Object.values(OwnershipType)[0];
export const getContactType = () => Object.values(ContactType)[0];

export const appointmentFactory = defineFactory(() => ({
  __typename: 'Appointment',
  id: random.id(),
  canBeAutobooked: random.yesOrNo(),
  setForAutobooking: random.yesOrNo(),
  setForAutobookingAt: null,
  windowStart: random.pastDate().toISOString(),
  windowEnd: random.pastDate().toISOString(),
  jobType: pick(Object.keys(jobTypeLabels) as JobTypeKey[]),
  jobTypeGroup: 'service',
  jobId: random.id(),
  partner: { __typename: 'Partner', id: random.id() },
}));

export const appointmentEdgeFactory = defineFactory<object, { jobId: string }>(
  ({ transientParams: { jobId } }) => ({
    __typename: 'AppointmentEdge',
    node: appointmentFactory.build({ jobId }),
    cursor: '',
  }),
);

const PLACE_AND_PERSON_ID = '6f1d2f0e-4b43-4c7e-9d0b-0e6f5a1c7b52';

/** Always the same private job. */
export const jobFactory = defineFactory(() => ({
  __typename: 'Job',
  id: 'd9e1e63b-c719-480e-8f39-b670cd663730',
  invoice: null,
  notes: '',
  createdAt: '2021-08-30T03:07:13.205723Z',
  completedAt: '2021-09-02T15:49:57.591838Z',
  completedBy: 'tradesperson',
  startedAt: null,
  startedTravelAt: null,
  isPrivateJob: true,
  useConsolidatedJobsheet: false,
  ownershipType: getOwnershipType(),
  brand: { __typename: 'Brand', name: 'PRIVATE' },
  address: {
    __typename: 'Address',
    id: PLACE_AND_PERSON_ID,
    referenceId: null,
    line1: '12 Example Street',
    line2: 'Flat 3',
    town: 'London',
    postcode: 'SW1A 1AA',
  },
  contactList: [
    {
      __typename: 'Contact',
      id: PLACE_AND_PERSON_ID,
      customerId: 'c0a1f6b4-7d7e-4a35-8b0f-2f5d9a3e6c11',
      tags: [],
      fullName: 'Sam Sample',
      emailAddress: 'sam.sample@example.com',
      contactType: getContactType(),
      phoneNumberList: [
        {
          __typename: 'PhoneNumber',
          label: 'mobile',
          phoneNumber: '+447700900123',
          originallyEnteredAs: '+44 7700 900123',
        },
      ],
    },
  ],
  type: { __typename: 'JobType', name: 'boiler_service', group: 'service' },
  tags: [
    { __typename: 'JobTag', name: 'id', label: '18303', style: 'grey' },
    { __typename: 'JobTag', name: 'brand', label: 'PRIVATE', style: 'purple' },
    { __typename: 'JobTag', name: 'type', label: 'SERVICE', style: 'teal' },
  ],
  additionalInformation: [],
}));
