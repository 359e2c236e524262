import { useEffect, useState, type RefObject } from 'react';
import type { View } from 'react-native';
import { useObservedState } from '@/core/react/observe';
import { useUpdatingRef } from '@/core/react/useUpdatingRef';
import { tourZones } from '@/core/tour/tour';
import { followZone } from './measure';
import type { Area } from './place';

/** A sample record shows at once; what isn't there by then belongs to a feature that is switched off. */
const MISSING_AFTER_MS = 2500;

/**
 * Where in the layer the part of a zone is that can be seen; nothing until it has come to rest. With another
 * size of the layer it is brought into view anew.
 */
export function useZone(
  zoneKey: string,
  layer: RefObject<View | null>,
  size: object,
  onMissing: () => void,
) {
  const zone = useObservedState(tourZones).get(zoneKey);
  const [found, setFound] = useState<{ zone: typeof zone; area: Area }>();
  const latest = useUpdatingRef(onMissing);

  useEffect(() => {
    if (!zone) {
      const timer = setTimeout(() => latest.current(), MISSING_AFTER_MS);
      return () => clearTimeout(timer);
    }
    const controller = new AbortController();
    void followZone(zone, layer, controller.signal, (area) => setFound({ zone, area }));
    return () => controller.abort();
  }, [zone, zoneKey, layer, size, latest]);

  return found && found.zone === zone ? found.area : undefined;
}
