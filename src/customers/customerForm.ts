import type {
  AddressInput,
  CreateCustomerInput,
  CustomerQueryFragment,
  PhoneNumberInput,
  UpdateCustomerInput,
} from '@/api/types';
import { isValidEmail, isValidPhoneNumber, isValidPostcode } from '@/ui/kit/validation';

/** What the customer form holds; a field is absent until it was loaded or touched. */
export type ContactFormData = {
  fullName?: string;
  companyName?: string;
  emailAddress?: string;
  notes?: string;
  mobile?: PhoneNumberInput;
  landline?: PhoneNumberInput;
};
export type AddressFormData = AddressInput;
export type CustomerForm = { contact: ContactFormData; addresses: AddressFormData[] };

export const emptyCustomerForm: CustomerForm = { contact: {}, addresses: [{}] };

/** The form has room for one mobile and one landline number; further ones stay on the customer. */
function splitPhoneNumbers({ contact: { phoneNumberList } }: CustomerQueryFragment) {
  const mobile = phoneNumberList.find(({ label }) => label === 'mobile');
  const landline = phoneNumberList.find(({ label }) => label === 'landline');
  const others = phoneNumberList.filter((entry) => entry !== mobile && entry !== landline);
  return { mobile, landline, others };
}

export function toCustomerForm(customer: CustomerQueryFragment): CustomerForm {
  const { contact, notes, customerAddresses } = customer;
  const { mobile, landline } = splitPhoneNumbers(customer);
  return {
    contact: {
      fullName: contact.fullName,
      companyName: contact.companyName ?? '',
      emailAddress: contact.emailAddress ?? '',
      notes,
      mobile,
      landline,
    },
    addresses: customerAddresses.map(({ address }) => ({
      id: address.id,
      line1: address.line1 ?? '',
      line2: address.line2 ?? '',
      town: address.town ?? '',
      postcode: address.postcode ?? '',
    })),
  };
}

/** A typed number keeps the id of the saved one that it replaces. */
export function setContactField(
  contact: ContactFormData,
  field: keyof ContactFormData,
  value: string,
): ContactFormData {
  const isPhone = field === 'mobile' || field === 'landline';
  return {
    ...contact,
    [field]: isPhone ? { ...contact[field], label: field, phoneNumber: value } : value,
  };
}

/** A found address stays the saved one that it replaces. It may lack a town, which clears the old one. */
export const replaceLines = (
  address: AddressFormData,
  { line1, line2, town = '', postcode }: AddressFormData,
): AddressFormData => ({ ...address, line1, line2, town, postcode });

/** A number that was touched counts as changed, even when it reads as before. */
export function hasContactDataChanged(contact: ContactFormData, customer: CustomerQueryFragment) {
  return differs(contact, toCustomerForm(customer).contact);
}

export function hasAddressDataChanged(
  addresses: AddressFormData[],
  customer: CustomerQueryFragment,
) {
  const saved = toCustomerForm(customer).addresses;
  return (
    addresses.length !== saved.length ||
    addresses.some((address, index) => differs(address, saved[index]))
  );
}

const differs = <Fields extends object>(now: Fields, saved: Fields) =>
  (Object.keys(now) as (keyof Fields)[]).some((field) => now[field] !== saved[field]);

/** Whether leaving a new customer's form would lose anything. */
export const isAnythingFilled = ({ contact, addresses }: CustomerForm) =>
  [contact, ...addresses].some((fields) => Object.values(fields).some(Boolean));

/** The first thing that keeps the form from being saved. */
export function validateEntries({ contact, addresses }: CustomerForm) {
  const isInvalid = (entry?: PhoneNumberInput) =>
    Boolean(entry?.phoneNumber) && !isValidPhoneNumber(entry!.phoneNumber);
  const { fullName, emailAddress, mobile, landline } = contact;
  const wrongPostcode = addresses
    .map(({ postcode }) => postcode)
    .find((postcode) => postcode && !isValidPostcode(postcode));

  const message =
    (!fullName && 'You must add a Contact Name') ||
    (isInvalid(mobile) && isInvalid(landline) && 'Invalid mobile and landline') ||
    (isInvalid(mobile) && 'Invalid mobile number') ||
    (isInvalid(landline) && 'Invalid landline number') ||
    (emailAddress && !isValidEmail(emailAddress) && 'Invalid email address') ||
    (wrongPostcode && `"${wrongPostcode}" is not a valid postcode`) ||
    '';
  return { isValid: !message, message };
}

/** Made of a deleted customer's form, a new one gets ids of its own. */
export function toCreateCustomerInput({ contact, addresses }: CustomerForm): CreateCustomerInput {
  const { mobile, landline } = contact;
  return {
    ...toSharedInput({ contact, addresses: addresses.map(withoutId) }),
    phoneNumbers: filterOutEmptyNumbers([mobile, landline]).map(withoutId),
    originalSource: 'manual',
  };
}

/** A save without an answer is known by it: the gateway keeps 07… as +447…, and gives what is new an id. */
export function toComparable(form: CustomerForm) {
  const { phoneNumbers, ...input } = toCreateCustomerInput(form);
  return {
    ...input,
    phoneNumbers: phoneNumbers!.map(({ phoneNumber }) => lastDigits(phoneNumber)),
  };
}

export const lastDigits = (phoneNumber: string) => phoneNumber.replace(/\D/g, '').slice(-9);

export function toUpdateCustomerInput(
  form: CustomerForm,
  customer: CustomerQueryFragment,
): UpdateCustomerInput {
  const { mobile, landline } = form.contact;
  const { others } = splitPhoneNumbers(customer);
  return {
    ...toSharedInput(form),
    customerId: customer.id,
    contactId: customer.contact.id,
    phoneNumbers: filterOutEmptyNumbers([mobile, landline, ...others]),
  };
}

/** Adds one address to a customer and leaves everything else as it is. */
export function toAddAddressInput(
  customer: CustomerQueryFragment,
  address: AddressFormData,
): UpdateCustomerInput {
  const saved = customer.customerAddresses.map(
    ({ address: { id, line1, line2, town, postcode } }) => ({ id, line1, line2, town, postcode }),
  );
  return {
    customerId: customer.id,
    contactId: customer.contact.id,
    fullName: customer.contact.fullName,
    addresses: [...saved, address],
  };
}

function withoutId<Entry extends { id?: unknown }>(entry: Entry) {
  const { id: _, ...fields } = entry;
  return fields;
}

/** Texts that were never touched are left out, not sent as empty. */
function toSharedInput({ contact, addresses }: CustomerForm) {
  const { mobile: _mobile, landline: _landline, fullName = '', ...texts } = contact;
  return { ...texts, fullName, addresses: filterOutEmptyAddresses(addresses) };
}

/** A saved address whose lines were all cleared still has its id, and is sent. */
const filterOutEmptyAddresses = (addresses: AddressFormData[]) =>
  addresses.filter((address) => Object.values(address).some(Boolean));

const filterOutEmptyNumbers = (entries: (PhoneNumberInput | undefined)[]) =>
  entries.flatMap((entry) =>
    entry?.phoneNumber
      ? [{ id: entry.id, label: entry.label, phoneNumber: entry.phoneNumber }]
      : [],
  );
