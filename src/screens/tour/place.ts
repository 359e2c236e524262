export type Area = { x: number; y: number; width: number; height: number };

export const isSameArea = (one: Area, other?: Area) =>
  one.x === other?.x &&
  one.y === other.y &&
  one.width === other.width &&
  one.height === other.height;

/** Between what is explained and the explanation. */
const MARGIN = 13;
/** From the explanation to the edges of the screen. */
export const EDGE = 8;
/** What is explained stays clear a little beyond its edges. */
const GROWTH = 2;

/** The part of an area that lies within another, with a little room around it. */
export function toClearArea(zone: Area, frame: Area): Area {
  const x = Math.max(zone.x - GROWTH, frame.x);
  const y = Math.max(zone.y - GROWTH, frame.y);
  const right = Math.min(zone.x + zone.width + GROWTH, frame.x + frame.width);
  const bottom = Math.min(zone.y + zone.height + GROWTH, frame.y + frame.height);
  return { x, y, width: Math.max(right - x, 0), height: Math.max(bottom - y, 0) };
}

type Room = { height: number; insets: { top: number; bottom: number } };

/** The explanation stands on the side with more room, and never leaves the screen. */
export function placeTooltip(area: Area, tooltipHeight: number, { height, insets }: Room) {
  const isBelow = area.y + area.height / 2 < height / 2;
  const wanted = isBelow ? area.y + area.height + MARGIN : area.y - MARGIN - tooltipHeight;
  const lowest = height - insets.bottom - EDGE - tooltipHeight;
  return { isBelow, top: Math.max(Math.min(wanted, lowest), insets.top + EDGE) };
}

/** How far a screen scrolls so that a place and its explanation fit in. */
export function toOffset(top: number, height: number, room: number) {
  const forTooltip = room / 2;
  return top + height + forTooltip <= room ? 0 : top - MARGIN;
}
