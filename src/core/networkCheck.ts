import { useMemo } from 'react';
import { network } from '@/device/network';
import { mainToasts, type ToastChannel } from './toast';

type Options = Partial<Pick<ToastChannel, 'showToast'>>;

/** For buttons that need the internet: a phone that knows it is offline says so instead. */
export function useNetworkCheck({ showToast = mainToasts.showToast }: Options = {}) {
  return useMemo(() => {
    const checkNetworkBeforeCallback =
      <Args extends unknown[], Result>(callback: (...args: Args) => Result) =>
      async (...args: Args) => {
        const isConnected = await network.isConnected().catch(() => undefined);
        if (isConnected !== false) return callback(...args);
        showToast('You are not connected to the internet', { mode: 'error' });
        return undefined;
      };
    const checkNetworkBeforePress = (action: () => unknown) => {
      const press = checkNetworkBeforeCallback(action);
      return () => void press();
    };
    return { checkNetworkBeforePress, checkNetworkBeforeCallback };
  }, [showToast]);
}
