import type { ReactNode } from 'react';
import { TradespersonDetailsDocument } from '@/api/generated/TradespersonDetails';
import { useDataClient } from '@/core/data/client';
import { useApolloEvents } from '@/core/events';
import { useFlag } from '@/core/flags/flags';
import { bringToFront } from '@/core/navigation/ref';
import { isBeingImpersonated } from '@/core/services/userContext';
import { useAsyncAction } from '@/core/writes/useAsyncAction';

/**
 * When the gateway forbids something there are usually new terms: then they open over the app, but not
 * for staff, who can't accept them in an engineer's name.
 */
export function TermsAndConditionsGuard({ children }: { children: ReactNode }) {
  const isOn = useFlag('captureTandCs');
  const client = useDataClient();

  const [checkTerms] = useAsyncAction(async () => {
    const { data } = await client.query({
      query: TradespersonDetailsDocument,
      fetchPolicy: 'network-only',
    });
    if (data?.tradesperson?.hasAcceptedLatestTerms === false) bringToFront('TermsAndConditions');
  });
  useApolloEvents({
    onForbiddenError: () => void (isOn && !isBeingImpersonated() && checkTerms()),
  });

  return children;
}
