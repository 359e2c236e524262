/**
 * Chance that repeats itself: the same seed gives the same choices and ids. One more draw moves all that follow,
 * and tests meet other work.
 */
export function createRandom(seed: string) {
  let state = [...seed].reduce((sum, letter) => Math.imul(sum, 31) + letter.charCodeAt(0), 7);
  const counts: Record<string, number> = {};

  /** From 0 up to, but not including, 1. */
  function next() {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  /** Counts from 1 for each name. */
  const count = (name: string) => (counts[name] = (counts[name] ?? 0) + 1);

  return {
    chance: (share: number) => next() < share,
    pick: <T>(list: readonly T[]) => list[Math.floor(next() * list.length)],
    /** A whole number between the two, both included. */
    whole: (from: number, to: number) => from + Math.floor(next() * (to - from + 1)),
    count,
    id: (kind: string) => `${kind}-${count(kind)}`,
  };
}

export type Random = ReturnType<typeof createRandom>;
