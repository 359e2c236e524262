import type { ApolloClient } from '@apollo/client';
import { TradespersonCustomerDocument } from '@/api/generated/TradespersonCustomer';
import { TradespersonCustomersDocument } from '@/api/generated/TradespersonCustomers';
import { UpdateCustomerDocument } from '@/api/generated/UpdateCustomer';
import type {
  CreateCustomer,
  CreateCustomerInput,
  CreateCustomerVariables,
  CustomerQueryFragment,
  DeleteCustomer,
  DeleteCustomerVariables,
  UpdateCustomer,
  UpdateCustomerVariables,
} from '@/api/types';
import { fetchNow } from '@/core/data/refetch';
import type { Before } from '@/core/writes/sendOnce';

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

/** The customer whom an earlier save of the form has made gets the form's present content. */
export async function changeCreated(
  { createCustomer }: CreateCustomer,
  { input }: CreateCustomerVariables,
  client: ApolloClient,
): Promise<CreateCustomer> {
  const { originalSource: _, ...content } = input!;
  const { id: customerId, contact } = createCustomer!;
  const { data } = await client.mutate({
    mutation: UpdateCustomerDocument,
    variables: { input: { ...content, customerId, contactId: contact.id } },
  });
  return { createCustomer: data?.updateCustomer };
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

const lines = ['line1', 'line2', 'town', 'postcode'] as const;

/** Whether the customer is now as it was sent. What wasn't sent may be anything. */
export function isSaved(
  { notes, contact, customerAddresses }: CustomerQueryFragment,
  sent: Partial<CreateCustomerInput>,
) {
  const texts = { ...contact, notes };
  return (
    (['fullName', 'companyName', 'emailAddress', 'notes'] as const).every(
      (field) => sent[field] === undefined || isSameText(sent[field], texts[field]),
    ) &&
    hasAll(sent.phoneNumbers, contact.phoneNumberList, (typed, known) =>
      isSameNumber(typed.phoneNumber, known.phoneNumber),
    ) &&
    hasAll(
      sent.addresses,
      customerAddresses.map(({ address }) => address),
      (typed, known) => lines.every((line) => isSameText(typed[line], known[line])),
    )
  );
}

/** As many as were sent, and each of them: one taken away by the engineer must be gone. */
const hasAll = <Sent extends { id?: string | null }, Known extends { id: string }>(
  sent: Sent[] | null | undefined,
  known: Known[],
  isSame: (typed: Sent, known: Known) => boolean,
) =>
  !sent ||
  (sent.length === known.length &&
    sent.every((typed) =>
      known.some((each) => (!typed.id || typed.id === each.id) && isSame(typed, each)),
    ));

const isSameText = (one?: string | null, other?: string | null) => (one ?? '') === (other ?? '');

/** The gateway keeps 07… as +447…. */
const isSameNumber = (one: string, other: string) => lastDigits(one) === lastDigits(other);
const lastDigits = (phoneNumber: string) => phoneNumber.replace(/\D/g, '').slice(-9);
