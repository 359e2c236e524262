import { mapsAddress } from './linkAddresses';
import { open } from './links';

export const openMaps: typeof import('./maps').openMaps = (place) =>
  open(mapsAddress(place), 'Failed to open navigation app');
