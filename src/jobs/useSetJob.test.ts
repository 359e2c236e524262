import { ApolloClient, HttpLink } from '@apollo/client';
import { expect, test } from 'vitest';
import { PaginatedJobsDocument } from '@/api/generated/PaginatedJobs';
import { PartnerSettingsDocument } from '@/api/generated/PartnerSettings';
import type { JobFilter } from '@/api/types';
import { createInMemoryCache } from '@/core/data/cache';
import { callHook } from '@/core/writes/callHook';
import { startGateway } from '../../gateway';
import { signIn } from '../../gateway/signIn';
import { useSetJob } from './useSetJob';

test('a new job stands in the lists of its customer and of unbooked private jobs at once', async () => {
  const gateway = await startGateway();
  const { accessToken } = await signIn(gateway);
  const link = new HttpLink({
    uri: `${gateway.url}/graphql`,
    headers: { authorization: `Bearer ${accessToken}` },
  });
  const client = new ApolloClient({ cache: createInMemoryCache(), link });
  const { contact, customerAddresses } = gateway.store.customers[0];
  const partnerOf = (isPrivate: boolean) =>
    gateway.store.jobs.find(({ partner }) => (partner.slug === 'private') === isPrivate)!.partner
      .partnerId;

  const unbooked = { booked: false, completed: false, q: '' };
  const lists: JobFilter[] = [
    { contactId: contact.id },
    { ...unbooked, partnerId: partnerOf(true) },
    { ...unbooked, partnerId: partnerOf(false) },
    { booked: true, completed: false },
  ];
  const toQuery = (filter: JobFilter) => ({
    query: PaginatedJobsDocument,
    variables: { filter, paging: { page: 1, pageSize: 10 } },
  });
  await client.query({ query: PartnerSettingsDocument });
  for (const filter of lists) await client.query(toQuery(filter));

  const addressId = customerAddresses[0].address.id;
  const { make } = callHook(client, () => useSetJob());
  const answer = await make({ contactId: contact.id, addressId });
  const { id } = answer!.setJobDetails!.job;
  await gateway.close();

  const first = lists.map(
    (filter) => client.readQuery(toQuery(filter))?.tradesperson?.paginatedJobs?.results[0]?.id,
  );
  expect(first.map((each) => each === id)).toEqual([true, true, false, false]);
  expect(first).not.toContain(undefined);
});
