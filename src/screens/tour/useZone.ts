import { useEffect, useState, type RefObject } from 'react';
import type { ViewInstance } from 'react-native';
import { useUpdatingRef } from '@/core/react/hooks';
import { useObservedState } from '@/core/react/observe';
import { waitMs } from '@/core/time/dates';
import { tourZones, type Zone } from '@/core/tour/tour';
import { isSameArea, toClearArea, toOffset, type Area } from './place';

/** A sample record shows at once; what isn't there by then belongs to a feature that is switched off. */
const MISSING_AFTER_MS = 2500;

/**
 * Where in the layer the part of a zone is that can be seen; nothing until it has come to rest. With another
 * size of the layer it is brought into view anew.
 */
export function useZone(
  zoneKey: string,
  layer: RefObject<ViewInstance | null>,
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

const LOOK_AGAIN_MS = 50;

const measure = (view: ViewInstance) =>
  new Promise<Area>((resolve) =>
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })),
  );

/**
 * Brings a zone into view and tells where in the layer it is, again whenever it has moved because something
 * above it has loaded. While it moves nothing is told.
 */
async function followZone(
  { view, frame, scrollView }: Zone,
  layer: RefObject<ViewInstance | null>,
  signal: AbortSignal,
  tell: (area: Area) => void,
) {
  async function measureInLayer(part: ViewInstance) {
    const [area, origin] = await Promise.all([measure(part), measure(layer.current!)]);
    return { ...area, x: area.x - origin.x, y: area.y - origin.y };
  }
  async function findAtRest(told?: Area) {
    let last: Area | undefined;
    while (!signal.aborted && view.current && layer.current) {
      const area = await measureInLayer(view.current);
      const isAtRest = area.width > 0 && isSameArea(area, last);
      if (isAtRest && !isSameArea(area, told)) return area;
      last = area;
      await waitMs(LOOK_AGAIN_MS);
    }
    return undefined;
  }

  // From the top: the distance to the frame is then the one to scroll by.
  const scrollTo = (y: number) => scrollView?.current?.scrollTo({ y, animated: false });
  scrollTo(0);
  let area = await findAtRest();
  const room = area && frame?.current ? await measureInLayer(frame.current) : undefined;
  if (area && room && scrollView) {
    scrollTo(toOffset(area.y - room.y, area.height, room.height));
    area = await findAtRest();
  }
  while (area) {
    tell(room ? toClearArea(area, room) : area);
    area = await findAtRest(area);
  }
}
