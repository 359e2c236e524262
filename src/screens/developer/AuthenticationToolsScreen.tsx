import { useAuth } from '@/core/session/AuthProvider';
import { mainToasts } from '@/core/toast';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { clipboard } from '@/device/clipboard';
import { randomUUID } from '@/device/randomUUID';
import { Card } from '@/ui/kit/Card';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading3 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { ToolPage } from './ToolPage';

/** Breaks the session on purpose, to see how it mends itself, or ends. */
export function AuthenticationToolsScreen() {
  const { user, accessToken, refreshToken } = useAuth();
  const [copyId] = useAsyncAction(async () => {
    if (!user) return;
    await clipboard.copy(user.userId);
    mainToasts.showToast('Tradesperson ID copied to clipboard', { mode: 'success' });
  });
  const [run] = useAsyncAction((action: () => Promise<void>) => action());
  const actions = [
    ['Clear Access token', accessToken.clearToken],
    ['Clear Refresh token', refreshToken.clearToken],
    ['Set bad Access token', () => accessToken.setToken(randomUUID())],
    ['Set bad Refresh token', () => refreshToken.setToken(randomUUID())],
  ] as const;

  return (
    <ToolPage>
      <Card onPress={copyId}>
        <Heading3>Tradesperson ID</Heading3>
        <P size={1}>{user?.userId ?? '-'}</P>
        <P size={1} color="dark">
          (Tap to copy)
        </P>
      </Card>
      <Card>
        <Stack spaceBetween={3}>
          <Heading3>Actions</Heading3>
          {actions.map(([label, action]) => (
            <CTAButton key={label} onPress={() => void run(action)}>
              {label}
            </CTAButton>
          ))}
        </Stack>
      </Card>
    </ToolPage>
  );
}
