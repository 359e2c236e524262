/** The published 53-bit text hash cyrb53: fast, and good enough to tell people apart, not for secrets. */
export function hashFunctionCyrb53(text: string, seed = 0) {
  let high = 0xdeadbeef ^ seed;
  let low = 0x41c6ce57 ^ seed;
  for (let index = 0; index < text.length; index++) {
    const unit = text.charCodeAt(index);
    high = Math.imul(high ^ unit, 2654435761);
    low = Math.imul(low ^ unit, 1597334677);
  }
  high = mix(high, 16, 2246822507) ^ mix(low, 13, 3266489909);
  low = mix(low, 16, 2246822507) ^ mix(high, 13, 3266489909);
  return 2 ** 32 * (low & 0x1fffff) + (high >>> 0);
}

const mix = (half: number, shift: number, factor: number) =>
  Math.imul(half ^ (half >>> shift), factor);
