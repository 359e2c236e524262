const ECHO_MS = 350;
const NEAR_PX = 24;

// A page that has closed isn't kept for the sake of its last button.
let last = { time: -Infinity, x: 0, y: 0, on: new WeakRef<Element>(document.body), text: '' };

/** However long it took: nobody has read it yet. */
export const noteOpening: typeof import('./presses').noteOpening = () => {
  last.time = new Event('').timeStamp;
};

/**
 * A thumb in a glove presses twice, and a mouse is double-clicked. In a browser the next page, or the
 * question whether to delete, is there at once: the second press would hit what nobody has read yet.
 */
export const ignoreEchoes: typeof import('./presses').ignoreEchoes = () => {
  let start: PointerEvent | undefined;
  addEventListener('pointerdown', (event) => (start = event), true);

  function check(event: PointerEvent) {
    // A key has no place.
    if (event.detail === 0) return;
    const target = event.target as Element;
    const on = target.closest('button, a, [tabindex]') ?? target;
    const { timeStamp: time, clientX: x, clientY: y } = event;
    // Until the phone has drawn what comes up, nobody can have read it.
    const press = { time: Infinity, x, y, on: new WeakRef(on), text: on.textContent ?? '' };

    // A mouse is steady: its owner's system tells a double click from two.
    const isQuick = event.pointerType === 'mouse' ? event.detail > 1 : time - last.time < ECHO_MS;
    const isSecond = isQuick && Math.hypot(x - last.x, y - last.y) < NEAR_PX;
    const isEcho = isSecond && (on !== last.on.deref() || press.text !== last.text);
    // A finger that swipes presses nothing, but a mouse clicks what it has dragged.
    const isDrag =
      start?.pointerType === 'mouse' && Math.hypot(x - start.clientX, y - start.clientY) > NEAR_PX;
    start = undefined;
    if (isEcho || isDrag) {
      event.preventDefault();
      event.stopPropagation();
      last.time = Math.max(last.time, time);
      return;
    }
    last = press;
    // It is what came up by then that the second press would hit, however long the phone took to draw it.
    requestAnimationFrame(() => (press.time = new Event('').timeStamp));
  }
  addEventListener('click', check, true);
};
