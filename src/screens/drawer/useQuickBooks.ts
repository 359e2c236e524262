import { RevokeQuickBooksAuthDocument, useAppConfiguration, useQuickBooksAuthUrl } from '@/api';
import { useFlag } from '@/core/flags';
import { useToast } from '@/core/toast';
import { useAsyncAction } from '@/core/useAsyncAction';
import { useRefetchOnFocus } from '@/core/useRefetchOnFocus';
import { useWrite } from '@/core/useWrite';
import { ask } from '@/device/ask';
import { errorReporter } from '@/device/errorReporter';
import { inAppBrowser } from '@/device/inAppBrowser';

const RETURN_LINK = 'zervio://home?refetchConfig=true';

/** Whether the engineer's accounts are linked, as the gateway knows it, and how to change that. */
export function useQuickBooks() {
  const isOffered = useFlag('showQuickBooksIntegration');
  const { showToast } = useToast();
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
    if (!authUrl) return showToast("Couldn't connect to QuickBooks", { mode: 'error' });
    await inAppBrowser.openSession(authUrl, RETURN_LINK);
    await configuration.refetch();
  });

  const [revoke, isRevoking] = useWrite(RevokeQuickBooksAuthDocument, {
    success: 'Logged out of QuickBooks',
    failure: "Couldn't log out of QuickBooks",
    refetch: ['AppConfiguration'],
  });

  async function openManagePrompt() {
    const answers = [
      { text: 'Cancel', style: 'cancel' as const },
      { text: 'Revoke Access', style: 'destructive' as const },
    ];
    const question = "Would you like to revoke Zervio's access to QuickBooks?";
    if ((await ask('Revoke Access?', question, answers)) === 1) void revoke({});
  }

  const isConnected = Boolean(
    configuration.data?.configuration?.INTEGRATIONS?.quickbooks?.connected,
  );
  const isBusy = isAddressLoading || isRevoking;
  return [isOffered, isBusy, isConnected, openAuth, openManagePrompt] as const;
}
