import { defer, mergeMap, timer, type Observable } from 'rxjs';

/** No phone is so busy that it rings later than that. */
const HELD_UP_MS = 1000;

/**
 * Fails after so long, for what gets no answer. Android holds up timers while the phone is locked, also those by which
 * the app tries again: once it is unlocked, that gets its whole time.
 */
export const tooLate = (ms: number): Observable<never> =>
  defer(() => {
    const due = performance.now() + ms;
    return timer(ms).pipe(
      mergeMap(() => {
        if (performance.now() - due > HELD_UP_MS) return tooLate(ms);
        throw new Error('No answer in time');
      }),
    );
  });
