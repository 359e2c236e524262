import { ActionSheetIOS, Platform } from 'react-native';
import { mapsAddress } from './linkAddresses';
import { open } from './links';

const FAILURE = 'Failed to open navigation app';

/** Shows a place in the engineer's maps app; an iPhone asks which. Resolves to whether one opened. */
export async function openMaps(place: string) {
  if (Platform.OS === 'android') return open(mapsAddress(place, 'geo:0,0?q='), FAILURE);

  const apps = ['Cancel', 'Apple Maps', 'Google Maps'];
  const chosen = await new Promise<number>((resolve) =>
    ActionSheetIOS.showActionSheetWithOptions({ options: apps, cancelButtonIndex: 0 }, resolve),
  );
  if (chosen === 0) return false;
  return open(mapsAddress(place, chosen === 1 ? 'maps:0,0?q=' : undefined), FAILURE);
}
