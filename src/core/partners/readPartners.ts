import type { ApolloClient } from '@apollo/client';
import { PartnerSettingsDocument } from '@/api/generated/PartnerSettings';
import { toPartners } from './partnerRules';

/** Where the engineer's jobs come from, as far as the app knows; for code outside of screens. */
export const readPartners = (client: ApolloClient) =>
  toPartners(client.readQuery({ query: PartnerSettingsDocument })?.tradesperson?.partners ?? []);
