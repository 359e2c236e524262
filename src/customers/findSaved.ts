import type { ApolloClient } from '@apollo/client';
import { TradespersonCustomerDocument } from '@/api/generated/TradespersonCustomer';
import { TradespersonCustomersDocument } from '@/api/generated/TradespersonCustomers';
import type {
  AddressInput,
  CreateCustomer,
  CreateCustomerInput,
  CreateCustomerVariables,
  CustomerQueryFragment,
  DeleteCustomer,
  DeleteCustomerVariables,
  UpdateCustomer,
  UpdateCustomerInput,
  UpdateCustomerVariables,
} from '@/api/types';
import { fetchNow } from '@/core/data/refetch';
import { isSame } from '@/core/drafts/rebase';
import type { Before } from '@/core/drafts/unanswered';
import { lastDigits } from './customerForm';

// For `useWrite`: a customer, or an address of theirs, isn't made twice because an answer got lost.

export async function findCreated(
  { input }: CreateCustomerVariables,
  before: Before,
  client: ApolloClient,
): Promise<CreateCustomer | undefined> {
  const data = await fetchNow(client, TradespersonCustomersDocument, {});
  // A namesake with more to their name is somebody else.
  const sent = { companyName: '', emailAddress: '', notes: '', ...input };
  const made = data?.tradesperson?.customers?.find(
    (customer) => !before.knew(customer) && isSaved(customer, sent),
  );
  return made && { createCustomer: made };
}

export async function findUpdated(
  { input }: UpdateCustomerVariables,
  _before: Before,
  client: ApolloClient,
): Promise<UpdateCustomer | undefined> {
  const data = await fetchNow(client, TradespersonCustomerDocument, { id: input.customerId });
  const customer = data?.tradesperson?.customer;
  return customer && isSaved(customer, input) ? { updateCustomer: customer } : undefined;
}

export async function findDeleted(
  { customerId }: DeleteCustomerVariables,
  _before: Before,
  client: ApolloClient,
): Promise<DeleteCustomer | undefined> {
  const data = await fetchNow(client, TradespersonCustomersDocument, {}, 'no-cache');
  const isThere = data?.tradesperson?.customers?.some(({ id }) => id === customerId);
  return isThere
    ? undefined
    : { deleteCustomer: { __typename: 'DeleteCustomerMutationResult', customerId } };
}

/** Whether the customer is now as it was sent. What wasn't sent may be anything. */
export function isSaved(customer: CustomerQueryFragment, sent: Partial<SentCustomer>) {
  const { phoneNumbers, addresses, originalSource: _, ...fields } = sent;
  const { contact, customerAddresses } = customer;
  const ids = { customerId: customer.id, contactId: contact.id };
  return (
    isAsSent(fields, { ...contact, ...customer, ...ids }) &&
    hasAll(phoneNumbers, contact.phoneNumberList) &&
    hasAll(
      addresses,
      customerAddresses.map(({ address }) => address),
    )
  );
}

export const hasAddress = ({ customerAddresses }: CustomerQueryFragment, sent: AddressInput) =>
  customerAddresses.some(({ address }) => isAsSent(sent, address));

type SentCustomer = CreateCustomerInput & UpdateCustomerInput;

/** As many as were sent, and each of them: one taken away by the engineer must be gone. */
const hasAll = (sent: object[] | null | undefined, known: object[]) =>
  !sent ||
  (sent.length === known.length &&
    sent.every((typed) => known.some((each) => isAsSent(typed, each))));

const isAsSent = (sent: object, known: Record<string, any>) =>
  Object.entries(sent).every(([field, value]) => {
    if (value === undefined) return true;
    return field === 'phoneNumber'
      ? lastDigits(value) === lastDigits(known[field])
      : isSame(value, known[field]);
  });
