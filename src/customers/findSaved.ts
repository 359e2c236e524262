import type { ApolloClient } from '@apollo/client';
import { TradespersonCustomerDocument } from '@/api/generated/TradespersonCustomer';
import { TradespersonCustomersDocument } from '@/api/generated/TradespersonCustomers';
import { UpdateCustomerDocument } from '@/api/generated/UpdateCustomer';
import type {
  CreateCustomer,
  CreateCustomerVariables,
  DeleteCustomer,
  DeleteCustomerVariables,
  UpdateCustomer,
  UpdateCustomerVariables,
} from '@/api/types';
import { fetchNow } from '@/core/data/fetchNow';
import type { Before } from '@/core/writes/sendOnce';
import { isSaved } from './isSaved';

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
