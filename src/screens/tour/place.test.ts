import { expect, test } from 'vitest';
import { placeTooltip, toClearArea, toOffset } from './place';

const phone = { height: 568, insets: { top: 20, bottom: 34 } };
const zone = (y: number, height: number) => ({ x: 10, y, width: 300, height });

test.each([
  ['high up: below it', zone(80, 60), 120, { isBelow: true, top: 153 }],
  ['low down: above it, by its own height', zone(400, 60), 200, { isBelow: false, top: 187 }],
  ['in the very middle: above it', zone(254, 60), 100, { isBelow: false, top: 141 }],
  ['as high as the screen: over it, in view', zone(0, 560), 150, { isBelow: true, top: 376 }],
  ['with a text too long for the room above', zone(300, 60), 400, { isBelow: false, top: 28 }],
])('an explanation of a place %s', (_, area, height, expected) => {
  expect(placeTooltip(area, height, phone)).toMatchObject(expected);
});

test('of a place that reaches below the screen only the part in view stays clear', () => {
  expect(toClearArea(zone(400, 300), { x: 0, y: 100, width: 320, height: 400 })).toEqual({
    x: 8,
    y: 398,
    width: 304,
    height: 102,
  });
});

test.each([
  [0, 'with room for the explanation below', 40, 100],
  [287, 'further down', 300, 100],
])('scrolls by %d for a place %s', (offset, _, top, height) => {
  expect(toOffset(top, height, 400)).toBe(offset);
});
