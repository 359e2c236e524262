import type { ApolloClient } from '@apollo/client';
import { PartnerSettingsDocument } from '@/api/generated/PartnerSettings';
import type { PartnerFragment } from '@/api/types';

type PartnerType = 'private' | 'bwc' | 'zrv';
export type Partner = PartnerFragment & { type: PartnerType; jobFilters: readonly string[] };
/** Where an engineer's jobs come from. */
export type Partners = { [Type in PartnerType]?: Partner };

type Named = { slug?: string | null; name?: string | null };

const BWC_SLUGS = ['brightwell', 'zervio-internal', 'zervio-test'];

export const isBWCPartner = ({ slug }: Named) => BWC_SLUGS.includes(slug ?? '');
const isZRVPartner = ({ slug }: Named) => slug === 'zervio';

/** The name that engineers use for a partner. */
export const getPartnerName = (partner?: Named) =>
  partner && isBWCPartner(partner) ? 'BWC' : (partner?.name ?? undefined);

export const getPartnerJobsScreenTitle = (partner?: Named) =>
  partner && `${getPartnerName(partner)} Jobs`;

const jobFilters = ['Unbooked', 'Booked', 'Uncompleted', 'Done', 'All'];
const bwcJobFilters = ['Unbooked', 'In Autobook', 'Booked', 'Uncompleted', 'Done', 'All'];

export function toPartners(records: readonly PartnerFragment[] = []): Partners {
  const pick = (
    type: PartnerType,
    isWanted: (record: PartnerFragment) => boolean,
    filters = jobFilters,
  ): Partner | undefined => {
    const record = records.find(isWanted);
    return record && { ...record, type, jobFilters: filters };
  };
  return {
    private: pick('private', ({ slug }) => slug === 'private'),
    bwc: pick('bwc', isBWCPartner, bwcJobFilters),
    zrv: pick('zrv', isZRVPartner),
  };
}

/** What the engineer may do. Before the partners are known, nothing. */
export function getPermissions({ private: own, bwc, zrv }: Partners = {}) {
  const isLive = (partner?: Partner) => partner?.status === 'live';
  return {
    isPrivateAllowed: isLive(own),
    isBWCAllowed: isLive(bwc),
    isZRVAllowed: isLive(zrv) && isLive(bwc),
    canDoPrivateJobs: Boolean(own),
    canDoBWCJobs: Boolean(bwc),
    privatePartnerId: own?.partnerId,
    bwcPartnerId: bwc?.partnerId,
    zrvPartnerId: zrv?.partnerId,
  };
}

export const findPartner = (partnerId?: string | null, partners: Partners = {}) =>
  Object.values(partners).find((partner) => partner && partner.partnerId === partnerId);

export const getPartnerType = (partnerId?: string | null, partners?: Partners) =>
  findPartner(partnerId, partners)?.type;

/** Where the engineer's jobs come from, as far as the app knows; for code outside of screens. */
export const readPartners = (client: ApolloClient) =>
  toPartners(client.readQuery({ query: PartnerSettingsDocument })?.tradesperson?.partners ?? []);
