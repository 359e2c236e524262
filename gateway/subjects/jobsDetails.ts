import { randomUUID } from 'node:crypto';
import type { JobDetailsInput, MutationSetJobDetailsArgs } from '@/api/types';
import type { Job, Store } from '../store';
import { findById, refusal, type Context } from './context';
import { changeContact, createCustomer, findAddress, findContact, toAddress } from './customers';

/** Changes a job or, without an id, creates a private one. */
export function setJobDetails(
  _: unknown,
  { id, data }: MutationSetJobDetailsArgs,
  { store, now }: Context,
) {
  const job = id ? findById(store.jobs, id, 'Job') : createPrivateJob(store, now());
  const type = data.jobType ? store.jobTypes.find(({ name }) => name === data.jobType) : job.type;
  if (!type) throw refusal(`Unknown job type ${data.jobType}`);

  Object.assign(job, chooseCustomer(job, data, store), { type, updatedAt: now().toISOString() });
  if (!id) store.jobs.push(job);
  return { job };
}

/** The customer is picked from the list, or typed into the job's form. */
function chooseCustomer(
  { contactList, address }: Job,
  data: JobDetailsInput,
  store: Store,
): Pick<Job, 'contactList' | 'address'> {
  const { contactId, addressId, fullName, emailAddress, line1, line2, town, postcode } = data;
  if (contactId || !fullName) {
    if (!contactId && !contactList.length) throw refusal('A job needs a customer');
    return {
      contactList: contactId ? [findContact(contactId, store)] : contactList,
      address: addressId ? findAddress(addressId, store) : addressId === null ? null : address,
    };
  }

  const phoneNumbers = [
    { label: 'mobile', phoneNumber: data.mobileNumber ?? '' },
    { label: 'landline', phoneNumber: data.landlineNumber ?? '' },
  ].filter(({ phoneNumber }) => phoneNumber);
  const lines = { line1, line2, town, postcode };
  if (contactList.length) {
    changeContact(contactList[0], { fullName, emailAddress, phoneNumbers });
    return { contactList, address: toAddress({ id: address?.id, ...lines }, store) };
  }
  const customer = createCustomer(
    { fullName, emailAddress, phoneNumbers, addresses: [lines] },
    store,
  );
  return {
    contactList: [customer.contact],
    address: customer.customerAddresses[0].address,
  };
}

/** A job on which nobody has worked yet. */
export const untouched = {
  bookedAt: null,
  bookedBy: null,
  startedTravelAt: null,
  startedAt: null,
  completedAt: null,
  completedBy: null,
  duration: null,
  startTime: null,
  startLabel: null,
  notes: '',
  marks: [],
  additionalInformation: [],
  costsPreApproval: null,
  jobSheet: null,
  rateCard: null,
};

function createPrivateJob({ jobs, jobTypes, partners }: Store, now: Date): Job {
  const id = randomUUID();
  const references = jobs.map(({ referenceId }) => Number(referenceId.replace(/\D/g, '')));
  return {
    ...untouched,
    id,
    referenceId: `P${Math.max(...references, 200_000) + 1}`,
    partner: partners.find(({ slug }) => slug === 'private')!,
    type: jobTypes.find(({ name }) => name === 'unknown')!,
    address: null,
    contactList: [],
    appointment: {
      id: `appointment-${id}`,
      windowStart: null,
      windowEnd: null,
      setForAutobookingAt: null,
      bookingCommsEnabled: false,
    },
    createdAt: now.toISOString(),
    updatedAt: now.toISOString(),
    ownershipType: 'unknown',
  };
}
