import { expect, test } from 'vitest';
import { nextTrack } from './nextTrack';

const tracks = [{ key: 'terms' }, { key: 'carousel' }, { key: 'total' }];

test.each([
  [[], 'terms'],
  [['terms'], 'carousel'],
  [['total', 'terms'], 'carousel'],
  [['carousel', 'an older one'], 'terms'],
  [['carousel', 'total', 'terms'], undefined],
])('with %j done comes %s', (done, next) => {
  expect(nextTrack(tracks, done)?.key).toBe(next);
});
