import { View } from 'react-native';
import { MenuList } from '@/ui/kit/MenuList';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { useQuickBooks } from './useQuickBooks';

/** The engineer's accounting program. */
export function Integrations() {
  const [isOffered, isBusy, isConnected, openAuth, openManagePrompt] = useQuickBooks();
  if (!isOffered) return null;
  return (
    <View>
      <P color="dark" marginBottom={8}>
        Integrations
      </P>
      {isBusy ? (
        <Spinner />
      ) : (
        <MenuList removeShadow>
          {isConnected ? (
            <MenuList.Item
              iconLeft="book"
              iconLeftColor="success"
              iconRight="tickCircle"
              iconRightColor="success"
              onPress={openManagePrompt}
            >
              Manage QuickBooks Access
            </MenuList.Item>
          ) : (
            <MenuList.Item iconLeft="book" iconLeftColor="mid" onPress={openAuth}>
              Link QuickBooks Account
            </MenuList.Item>
          )}
        </MenuList>
      )}
    </View>
  );
}
