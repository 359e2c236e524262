import { useAuth } from '@/core/session/AuthProvider';
import { messenger } from '@/device/messenger';
import { P } from '../kit/P';

/** The way to the support chat, which knows signed-in engineers only. */
export function ContactUs() {
  const { isAuthenticated } = useAuth();
  if (!isAuthenticated) return 'contact us';
  return (
    <P role="link" color="action" weight="600" onPress={() => void messenger.presentMessenger()}>
      contact us
    </P>
  );
}
