import { trackEvent } from '@/core/services/analytics';
import { useAuth } from '@/core/session/AuthProvider';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { MenuList } from '@/ui/kit/MenuList';
import { P } from '@/ui/kit/P';
import { palette } from '@/ui/theme/palette';

export function Logout() {
  const { logoutUser } = useAuth();
  const [logout, isLeaving] = useAsyncAction(async () => {
    trackEvent('Signed Out');
    await logoutUser();
  });
  return (
    <MenuList color={palette.grey.lightest} removeShadow>
      <MenuList.Item
        iconLeft="logout"
        iconLeftColor="error"
        onPress={isLeaving ? undefined : logout}
      >
        <P color="error">Logout</P>
      </MenuList.Item>
    </MenuList>
  );
}
