import { findDrafts } from '../drafts/drawer';
import { leavingQuestion } from '../navigation/useGoBackConfirmation';
import { trackEvent } from '../services/analytics';
import { saysYes } from '../writes/saysYes';
import { useAsyncAction } from '../writes/useAsyncAction';
import { useAuth } from './AuthProvider';

/** What isn't saved leaves the phone with its user: then a logout asks. */
export function useLogout(event: string) {
  const { owner, logoutUser } = useAuth();
  return useAsyncAction(async () => {
    const hasUnfinished = findDrafts('').some((draft) => draft.getState().owner === owner);
    if (hasUnfinished && !(await saysYes({ ...leavingQuestion, title: 'Logout?' }))) return;
    trackEvent(event);
    await logoutUser();
  });
}
