import { useNavigation } from '@/core/navigation/useNavigation';
import { TermsAndConditions } from './TermsAndConditions';

/** New terms, over whatever the engineer was doing. */
export function TermsAndConditionsScreen() {
  const { goBack } = useNavigation();
  return <TermsAndConditions onAccept={goBack} />;
}
