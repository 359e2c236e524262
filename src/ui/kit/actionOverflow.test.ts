import { expect, test } from 'vitest';
import { splitActions } from './actionOverflow';

test.each([
  ['three fit', 'abc', 0, 'abc', ''],
  ['of four, two stay', 'abcd', 0, 'ab', 'cd'],
  ['as many stay as asked for', 'abc', 1, 'a', 'bc'],
  ['nothing waits when all fit', 'ab', 2, 'ab', ''],
])('%s', (_, actions, number, shown, overflowing) => {
  expect(splitActions([...actions], number)).toEqual({
    shown: [...shown],
    overflowing: [...overflowing],
  });
});
