import { StyleSheet, View } from 'react-native';
import { useAppConfiguration } from '@/api/generated/AppConfiguration';
import { useQuickBooksAuthUrl } from '@/api/generated/QuickBooksAuthUrl';
import { RevokeQuickBooksAuthDocument } from '@/api/generated/RevokeQuickBooksAuth';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { useFlag } from '@/core/flags/flags';
import { mainToasts } from '@/core/toast';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useConfirmedWrite } from '@/core/writes/useConfirmedWrite';
import { ask } from '@/device/ask';
import { errorReporter } from '@/device/errorReporter';
import { inAppBrowser } from '@/device/inAppBrowser';
import { MenuList } from '@/ui/kit/MenuList';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { theme } from '@/ui/theme';
import { useHeld } from './useHeld';

/** The engineer's accounting program. */
export function Integrations({ isInUse }: { isInUse: boolean }) {
  const [isOffered, isBusy, isConnected, openAuth, openManagePrompt] = useQuickBooks();
  const isShown = useHeld(isOffered, isInUse);
  if (!isShown) return null;
  return (
    <View>
      <P color="dark" marginBottom={8}>
        Integrations
      </P>
      {isBusy ? (
        <View style={styles.busy}>
          <Spinner />
        </View>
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

const styles = StyleSheet.create({
  // As high as the row that takes its place: what stands below stays there.
  busy: { height: theme.tokens.space[14], justifyContent: 'center' },
});

const RETURN_LINK = 'zervio://home?refetchConfig=true';

const revocation = {
  title: 'Revoke Access?',
  message: "Would you like to revoke Zervio's access to QuickBooks?",
  no: 'Cancel',
  yes: 'Revoke Access',
  isFinal: true,
};

/** Whether the engineer's accounts are linked, as the gateway knows it, and how to change that. */
function useQuickBooks() {
  const isOffered = useFlag('showQuickBooksIntegration');
  const configuration = useAppConfiguration();
  useRefetchOnFocus(configuration);
  const { data, loading: isAddressLoading } = useQuickBooksAuthUrl();

  const [openAuth] = useAsyncAction(async () => {
    const isAvailable = await inAppBrowser.isAvailable().catch((error) => {
      errorReporter.captureException(error);
      return false;
    });
    if (!isAvailable)
      return ask('Unsupported', "Sorry, this device doesn't support the QuickBooks integration.");

    const authUrl = data?.quickBooksAuthUrl?.authUrl;
    if (!authUrl) return mainToasts.showToast("Couldn't connect to QuickBooks", { mode: 'error' });
    await inAppBrowser.openSession(authUrl, RETURN_LINK);
    await configuration.refetch();
  });

  const [revoke, isRevoking] = useConfirmedWrite(RevokeQuickBooksAuthDocument, revocation, {
    success: 'Logged out of QuickBooks',
    failure: "Couldn't log out of QuickBooks",
    refetch: ['AppConfiguration'],
  });

  const isConnected = Boolean(
    configuration.data?.configuration?.INTEGRATIONS?.quickbooks?.connected,
  );
  const isBusy = isAddressLoading || isRevoking;
  return [isOffered, isBusy, isConnected, openAuth, () => revoke({})] as const;
}
