import type { ApolloClient } from '@apollo/client';
import { CreateCustomerDocument } from '@/api/generated/CreateCustomer';
import { TradespersonCustomersDocument } from '@/api/generated/TradespersonCustomers';
import type { CreateCustomer, CreateCustomerVariables } from '@/api/types';
import { EmptyAnswerError } from '@/core/data/gatewayErrors';
import type { Added } from '@/core/data/lists';
import type { Making } from '@/core/writes/useWrite';
import { isCorrectedName } from './correctedName';
import { toCustomerForm, type CustomerForm } from './customerForm';
import { findCreated } from './findSaved';
import { sortByLastName } from './listedContacts';
import type { Customer } from './useCustomer';

/** How a customer is made, and found again should the answer get lost. */
export const newCustomer: Making<CreateCustomer, CreateCustomerVariables> = {
  document: CreateCustomerDocument,
  typename: 'Customer',
  findMade: findCreated,
  idOf: ({ createCustomer }) => createCustomer!.id,
  nameOf: ({ createCustomer }) => createCustomer?.contact.fullName,
  toForm: ({ createCustomer }) => toCustomerForm(createCustomer!),
  isAlike: (one, other) => one.input?.fullName === other.input?.fullName,
  isSameForm: (form: CustomerForm, sent: CustomerForm) =>
    isCorrectedName(form.contact.fullName, sent.contact.fullName),
  check({ createCustomer }) {
    if (!createCustomer) throw new EmptyAnswerError('The gateway answered without a customer');
  },
  success: 'Contact created',
  add: ({ createCustomer }, _, client) => toNewRow(createCustomer!, client),
  refetch: ['TradespersonCustomers'],
};

/** Where the gateway is going to list them, so that no row moves under a thumb. */
function toNewRow({ id, contact }: Customer, client: ApolloClient): Added {
  const { tradesperson } = client.readQuery({ query: TradespersonCustomersDocument }) ?? {};
  const before = tradesperson?.customers?.filter(
    (other) => sortByLastName(other.contact.fullName, contact.fullName) < 0,
  );
  return {
    lists: ['customers'],
    item: { __typename: 'Customer', id },
    place: before?.length,
  };
}
