import type { RefObject } from 'react';
import type { View } from 'react-native';
import { waitMs } from '@/core/time/dates';
import type { Zone } from '@/core/tour/tour';
import { isSameArea, toClearArea, toOffset, type Area } from './place';

const LOOK_AGAIN_MS = 50;

const measure = (view: View) =>
  new Promise<Area>((resolve) =>
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })),
  );

/**
 * Brings a zone into view and tells where in the layer it is, again whenever it has moved because something
 * above it has loaded. While it moves nothing is told.
 */
export async function followZone(
  { view, frame, scrollView }: Zone,
  layer: RefObject<View | null>,
  signal: AbortSignal,
  tell: (area: Area) => void,
) {
  async function measureInLayer(part: View) {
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
