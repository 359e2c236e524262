import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useMemo } from 'react';
import { usePartnerSettings } from '@/api/generated/PartnerSettings';
import { useRouteParams } from '../navigation/useNavigation';
import { findPartner, getPartnerName, getPermissions, toPartners } from './partnerRules';

/** Where the engineer's jobs come from, and what that lets the engineer do. */
export function usePartners(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const statusQuery = usePartnerSettings({
    fetchPolicy,
    sparing: fetchPolicy === 'cache-and-network',
    shouldUsePullToRefresh: true,
  });
  const { data, loading, refetch, error } = statusQuery;

  return useMemo(() => {
    const partners = data && toPartners(data.tradesperson?.partners ?? []);
    return { partners, statusQuery, ...getPermissions(partners), loading, refetch, error };
  }, [data, statusQuery, loading, refetch, error]);
}

/** The partner whose jobs or invoices the current screen shows. */
export function useRoutePartner() {
  const { partnerId } = useRouteParams('PartnerJobs');
  const { partners, privatePartnerId, refetch, loading, error } = usePartners();
  const partner = partners && findPartner(partnerId, partners);

  return {
    partnerId,
    partner,
    partnerName: getPartnerName(partner),
    isPrivate: partnerId === privatePartnerId,
    refetch,
    loading,
    error,
  };
}
