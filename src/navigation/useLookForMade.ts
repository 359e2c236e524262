import { useEffect } from 'react';
import { useDataClient } from '@/core/data/client';
import { onReconnect } from '@/core/data/useReconnect';
import { unanswered } from '@/core/drafts/unanswered';
import { errorReporter } from '@/device/errorReporter';

/** What a screen asks for as it opens comes first. */
const LOOK_AFTER_MS = 1000;
/** A line that hangs doesn't tell when it gets better. */
const LOOK_AGAIN_MS = 15_000;

/**
 * Looks for what was made although its answer got lost: at the start, after a save without one, when the connection is
 * back and when a form opens that could make it again; now and then as long as nobody knows what became of it.
 */
export function useLookForMade() {
  const client = useDataClient();
  useEffect(() => {
    let isLooking = false;
    async function look() {
      if (isLooking || unanswered.find().length === 0) return;
      isLooking = true;
      try {
        // A bundle of its own would share so much with that one that it loaded before the first screen.
        const { lookForMade, makings } = await import('./moreScreens');
        await lookForMade(makings, client);
      } catch (error) {
        errorReporter.captureException(error);
      } finally {
        isLooking = false;
      }
    }
    let next: ReturnType<typeof setTimeout> | undefined;
    function lookSoon() {
      next ??= setTimeout(() => {
        next = undefined;
        void look();
      }, LOOK_AFTER_MS);
    }
    lookSoon();
    const isUncertain = () =>
      unanswered.find().some(({ known, found, isMissing }) => known && !found && !isMissing);
    const timer = setInterval(() => void (isUncertain() && look()), LOOK_AGAIN_MS);
    const stopListening = [onReconnect(lookSoon), unanswered.onLook(lookSoon)];
    return () => {
      clearTimeout(next);
      clearInterval(timer);
      stopListening.forEach((stop) => stop());
    };
  }, [client]);
}
