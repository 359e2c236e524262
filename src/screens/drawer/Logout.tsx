import { trackEvent } from '@/core/analytics';
import { useAuth } from '@/core/session';
import { useAsyncAction } from '@/core/useAsyncAction';
import { MenuList, P } from '@/ui/kit';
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
