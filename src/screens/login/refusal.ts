import { gatewayErrors } from '@/core/data/gatewayErrors';

/** What a service behind the gateway answered, if with one of these HTTP statuses. */
export const getResponseByStatus = (statuses: number[], error: unknown) =>
  gatewayErrors(error)
    .map(({ extensions }) => extensions?.response)
    .find((response) => statuses.includes(response?.status ?? 0));

/** Why an email address was refused; empty when that wasn't the trouble. */
export const getAddressMessage = (error: unknown) =>
  [getResponseByStatus([400], error)?.body?.emailAddress ?? []].flat().join('\n');
