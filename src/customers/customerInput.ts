import type {
  CreateCustomerInput,
  CustomerQueryFragment,
  PhoneNumberInput,
  UpdateCustomerInput,
} from '@/api/types';
import { splitPhoneNumbers, type AddressFormData, type CustomerForm } from './customerForm';

export function toCreateCustomerInput(form: CustomerForm): CreateCustomerInput {
  const { mobile, landline } = form.contact;
  return {
    ...toSharedInput(form),
    phoneNumbers: filterOutEmptyNumbers([mobile, landline]),
    originalSource: 'manual',
  };
}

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
