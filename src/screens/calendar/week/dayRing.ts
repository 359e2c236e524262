import type { DailySummary } from './weeks';

const TOP = 90;
/** An arc that ends where it starts would not be drawn at all. */
const WHOLE_RING = 359;
const GAP = 6;

const states = ['uncomplete', 'complete', 'booked'] as const;

/** How a day's jobs share its ring, clockwise from the top. */
export function toRingArcs(summary: DailySummary) {
  const present = states.filter((state) => summary[state] > 0);
  const total = present.reduce((sum, state) => sum + summary[state], 0);
  const gap = present.length > 1 ? GAP : 0;

  let next = TOP;
  return present.map((state) => {
    const from = next;
    next += Math.round((summary[state] / total) * WHOLE_RING);
    // One job among thirty still leaves a dot.
    return { state, start: from + gap, end: Math.max(next - gap, from + gap + 1) };
  });
}
