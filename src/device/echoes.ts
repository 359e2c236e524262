const ECHO_MS = 350;
const NEAR = 24;

/** A finger comes down: where, when by the phone's own clock, and on which view. */
type Touch = { pageX: number; pageY: number; timestamp: number; target: unknown };

/**
 * A thumb in a glove presses twice, and a slow phone is pressed again. Where a screen has opened in between,
 * the second press would hit what nobody has read yet. Elsewhere twice means twice.
 */
export function createEchoes() {
  let last: Touch = { pageX: 0, pageY: 0, timestamp: -Infinity, target: undefined };
  /** Since the last press. */
  let openedAt: number | undefined;

  return {
    opened: (now: number) => (openedAt = now),
    /** Where much is to be drawn the app hears of a touch late: `now`. */
    isEcho(touch: Touch, now: number) {
      const isNear = Math.hypot(touch.pageX - last.pageX, touch.pageY - last.pageY) < NEAR;
      const isEcho =
        openedAt !== undefined &&
        isNear &&
        touch.target !== last.target &&
        (touch.timestamp - last.timestamp < ECHO_MS || now - openedAt < ECHO_MS);
      if (isEcho) {
        // A third press is as blind as the second.
        last.timestamp = touch.timestamp;
        return true;
      }
      last = { ...touch };
      openedAt = undefined;
      return false;
    },
  };
}
