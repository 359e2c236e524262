import { expect, test } from 'vitest';
import { toRingArcs } from './dayRing';

test.each([
  [[0, 0, 0], []],
  [[3, 0, 0], [['uncomplete', 90, 449]]],
  [
    [0, 1, 1],
    [
      ['complete', 96, 264],
      ['booked', 276, 444],
    ],
  ],
  [
    [0, 1, 39],
    [
      ['complete', 96, 97],
      ['booked', 105, 443],
    ],
  ],
])('%j uncompleted, completed and booked jobs', ([uncomplete, complete, booked], arcs) => {
  const ring = toRingArcs({ uncomplete, complete, booked });
  expect(ring.map(({ state, start, end }) => [state, start, end])).toEqual(arcs);
});
