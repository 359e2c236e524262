import type { ApolloClient, Reference } from '@apollo/client';
import { CreateCustomersDocument } from '@/api/generated/CreateCustomers';
import { TradespersonCustomersDocument } from '@/api/generated/TradespersonCustomers';
import type {
  CreateCustomerInput,
  CreateCustomers,
  CreateCustomersVariables,
  CustomerQueryFragment,
  TradespersonCustomers,
} from '@/api/types';
import { findEngineer } from '@/core/data/lists';
import { inTime } from '@/core/writes/inTime';
import { isSaved } from '@/customers/findSaved';
import { sortByLastName } from '@/customers/listedContacts';

const query = TradespersonCustomersDocument;

const toCustomers = (data?: TradespersonCustomers | null) => data?.tradesperson?.customers ?? [];

const fetchCustomers = async (client: ApolloClient) =>
  toCustomers((await client.query({ query, fetchPolicy: 'network-only' })).data);

/** Whom the engineer has already. Without an answer those count whom the app knows. */
export const loadCustomers = (client: ApolloClient) =>
  inTime(fetchCustomers(client)).catch(() => toCustomers(client.readQuery({ query })));

/** For `useWrite`: whom an import has made although its answer got lost. */
export async function findImported(
  variables: CreateCustomersVariables,
  _before: unknown,
  client: ApolloClient,
): Promise<CreateCustomers | undefined> {
  const { found } = sortOut(variables, await fetchCustomers(client));
  return found.length > 0 ? { createCustomers: found } : undefined;
}

/** Others may have been chosen since: only who is missing is sent again. */
export async function importMissing(
  _made: CreateCustomers,
  variables: CreateCustomersVariables,
  client: ApolloClient,
): Promise<CreateCustomers> {
  const { found, missing } = sortOut(variables, await fetchCustomers(client));
  if (missing.length === 0) return { createCustomers: found };
  const { data } = await client.mutate({
    mutation: CreateCustomersDocument,
    variables: { input: missing },
  });
  return { createCustomers: [...found, ...(data?.createCustomers ?? [])] };
}

/** Which of the contacts are customers by now, just as they were sent. */
function sortOut({ input }: CreateCustomersVariables, customers: CustomerQueryFragment[]) {
  const byName = new Map<string, CustomerQueryFragment[]>();
  for (const customer of customers) {
    const { fullName } = customer.contact;
    byName.set(fullName, [...(byName.get(fullName) ?? []), customer]);
  }
  const found: CustomerQueryFragment[] = [];
  const missing: CreateCustomerInput[] = [];
  for (const sent of [input].flat()) {
    const customer = byName.get(sent.fullName)?.find((namesake) => isSaved(namesake, sent));
    if (customer) found.push(customer);
    else missing.push(sent);
  }
  return { found, missing };
}

/**
 * The lists below show them at once; the gateway's own list comes a moment later. Thousands are only
 * referred to: to write them all again would take seconds.
 */
export function addToKnown({ createCustomers }: CreateCustomers, { cache }: ApolloClient) {
  const created = createCustomers ?? [];
  cache.modify<{ customers: Reference[] }>({
    id: findEngineer(cache),
    fields: {
      customers(known, { readField, toReference }) {
        const added = created.map(({ id, contact }) => {
          toReference({ __typename: 'Contact', id: contact.id, customerId: id }, true);
          return toReference({ __typename: 'Customer', id })!;
        });
        const all = new Map(
          [...(known as Reference[]), ...added].map((each) => [each.__ref, each]),
        );
        return [...all.values()]
          .map((each) => ({
            each,
            name: readField<string>('fullName', readField<Reference>('contact', each))!,
          }))
          .sort((one, other) => sortByLastName(one.name, other.name))
          .map(({ each }) => each);
      },
    },
  });
}
