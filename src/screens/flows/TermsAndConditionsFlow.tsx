import { useTrackStep } from '@/core/tracks/useTrackStep';
import { TermsAndConditions } from './TermsAndConditions';

/** The terms as a first step. */
export function TermsAndConditionsFlow() {
  const { complete, busy } = useTrackStep();
  return <TermsAndConditions onAccept={complete} isAcceptBusy={busy} />;
}
