import { ContactType } from '../types';
import { defineFactory, pick, random } from './factory';

export const phoneNumber = (label: 'mobile' | 'landline' | 'office', number: string) => ({
  __typename: 'PhoneNumber',
  id: random.id(),
  label,
  phoneNumber: number,
  originallyEnteredAs: number,
});

const mobile = random.phoneNumber();
const landline = random.phoneNumber();

export const contactFactory = defineFactory(() => ({
  __typename: 'Contact',
  id: random.id(),
  fullName: random.fullName(),
  phoneNumberList: [phoneNumber('mobile', mobile), phoneNumber('landline', landline)],
  companyName: random.companyName(),
  contactType: pick(Object.values(ContactType)),
  customerId: random.id(),
  emailAddress: random.emailAddress(),
}));

const customerAddress = defineFactory(() => ({
  __typename: 'CustomerAddress',
  id: random.id(),
  address: {
    __typename: 'Address',
    id: random.id(),
    country: random.country(),
    town: random.town(),
    postcode: random.postcode(),
    line1: random.streetAddress(),
    line2: random.streetName(),
  },
}));

const contact = contactFactory.build({ customerId: random.id() });
const customerAddresses = customerAddress.buildList(2);

export const customerFactory = defineFactory(() => ({
  __typename: 'Customer',
  id: random.id(),
  notes: random.yesOrNo() ? '' : random.sentence(),
  contact,
  customerAddresses,
}));

const PARTNERS = ['Brightwell', 'Zervio', 'Zervio-Internal', 'Zervio-Test', 'Private'];

export const tradespersonFactory = defineFactory(({ sequence }) => ({
  __typename: 'Tradesperson',
  id: random.id(),
  referenceId: random.id(),
  fullName: random.fullName(),
  companyName: `Test Company ${sequence}`,
  emailAddress: random.emailAddress(),
  phoneNumbers: [phoneNumber('mobile', '07700 900123'), phoneNumber('office', '020 7946 0123')],
  gsrNumber: `GS${sequence}`,
  websiteAddress: 'https://www.example.com',
  address: {
    __typename: 'Address',
    referenceId: `BWC-reference-${sequence}`,
    line1: random.streetAddress(),
    line2: random.secondaryAddress(),
    town: random.town(),
    postcode: 'SW1A 1AA',
    country: 'UK',
  },
  timezone: 'Europe/London',
  partners: PARTNERS.map((name) => {
    const slug = name.toLowerCase();
    return {
      __typename: 'TradespersonPartner',
      id: `${slug}-mock-id`,
      partnerId: `${slug}-mock-partner-id`,
      name,
      slug,
    };
  }),
  counters: [
    {
      __typename: 'TradespersonCounter',
      id: random.id(),
      counterName: 'invoice',
      nextNumber: random.number(),
      prefix: '#',
    },
  ],
  paginatedJobs: { count: 0, results: [] },
}));
