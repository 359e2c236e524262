import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

export const network = {
  /** Nothing while the phone hasn't found out. */
  isConnected: async () => (await getNetworkStateAsync()).isConnected,
  /** Returns the function that stops listening. */
  onChange(listener: (isConnected?: boolean) => void) {
    const subscription = addNetworkStateListener(({ isConnected }) => listener(isConnected));
    return () => subscription.remove();
  },
};
