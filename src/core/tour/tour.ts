import { makeVar } from '@apollo/client';
import type { RefObject } from 'react';
import type { ScrollViewInstance, ViewInstance } from 'react-native';

export type TourKey = 'private-jobs-v1';

/** The product tour that is under way. Setting it starts the tour. */
export const currentTour = makeVar<TourKey | undefined>(undefined);

/** A place on the screen in front that the tour can point at. */
export type Zone = {
  view: RefObject<ViewInstance | null>;
  /** The room in which the screen scrolls, and what scrolls in it. */
  frame?: RefObject<ViewInstance | null>;
  scrollView?: RefObject<ScrollViewInstance | null>;
};

/** The places that can be seen now, by name. */
export const tourZones = makeVar<ReadonlyMap<string, Zone>>(new Map());

/** Returns the function that takes the place away again. */
export function addZone(zoneKey: string, zone: Zone) {
  tourZones(new Map([...tourZones(), [zoneKey, zone]]));
  return () => {
    // The next screen may have shown its place of the same name already.
    if (tourZones().get(zoneKey) !== zone) return;
    tourZones(new Map([...tourZones()].filter(([key]) => key !== zoneKey)));
  };
}
