import { refetchFailed } from '@/core/data/cache';
import { useDataClient } from '@/core/data/useDataClient';
import { useNavigation } from '@/core/navigation/useNavigation';
import { TermsAndConditions } from './TermsAndConditions';

/** New terms, over whatever the engineer was doing. */
export function TermsAndConditionsScreen() {
  const { goBack } = useNavigation();
  const client = useDataClient();
  function goOn() {
    goBack();
    // Until now the gateway has refused everything. What fails again says so on its own screen.
    refetchFailed(client).catch(() => {});
  }
  return <TermsAndConditions onAccept={goOn} />;
}
