import { firstValueFrom, race } from 'rxjs';
import { now } from '@/device/clock';
import { tooLate } from '../data/tooLate';

const SAVE_AT_MOST_MS = 20_000;
const LOOK_AT_LEAST_MS = 3000;

const sinceMs = (startedAt: Date) => now().getTime() - startedAt.getTime();

/** Whoever has waited so long for a save wants to hear how it went. */
export const isLate = (startedAt: Date) => sinceMs(startedAt) >= SAVE_AT_MOST_MS;

/**
 * On a connection that hangs, a query with all its attempts takes over a minute. It gets what is left of the 20
 * seconds of the save that it belongs to, but at least three.
 */
export const inTime = <Data>(answer: Promise<Data>, startedAt = now()) =>
  firstValueFrom(
    race(answer, tooLate(Math.max(SAVE_AT_MOST_MS - sinceMs(startedAt), LOOK_AT_LEAST_MS))),
  );
