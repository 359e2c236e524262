import { network } from '@/device/network';
import { mainToasts } from '../toast';

/** For buttons that need the internet: a phone that knows it is offline says so instead. */
const checkNetworkBeforePress = (action: () => unknown) => async () => {
  const isConnected = await network.isConnected().catch(() => undefined);
  if (isConnected === false)
    mainToasts.showToast('You are not connected to the internet', { mode: 'error' });
  else await action();
};

export const useNetworkCheck = () => ({ checkNetworkBeforePress });
