import { Linking } from 'react-native';

/** In the app that it belongs to. */
export const openAddress = (address: string): Promise<unknown> => Linking.openURL(address);
