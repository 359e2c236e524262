const PLACES = 'a[href], button, input, select, textarea, [tabindex]:not([tabindex="-1"])';

/**
 * What a key has pressed may give way to something else: a folded list to its choices, "retry" to what has
 * loaded. A browser then forgets where the keyboard was. It goes on with what took the place.
 */
export const keepFocus: typeof import('./focus').keepFocus = () => {
  let focused: Element | undefined;
  addEventListener('focusin', ({ target }) => (focused = target as Element), true);

  const observer = new MutationObserver((changes) => {
    if (!focused || focused.isConnected || document.activeElement !== document.body) return;
    const removal = changes.find(({ removedNodes }) =>
      [...removedNodes].some((node) => node.contains(focused!)),
    );
    const place = removal && findPlace(removal);
    // Among choices, the one that is made.
    const chosen = place
      ?.closest('[role=radiogroup]')
      ?.querySelector<HTMLElement>('[aria-checked=true]');
    (chosen ?? place)?.focus();
  });
  const watch = () => observer.observe(document.body, { childList: true, subtree: true });
  addEventListener('keydown', watch, true);
  // A finger finds its own way, and a field in focus would bring up the keyboard.
  addEventListener('pointerdown', () => observer.disconnect(), true);
};

/** What follows the gap, or else stands before it, or else is nearest around it. */
function findPlace({ target, previousSibling: before }: MutationRecord) {
  const near = findPlaces(target);
  const isNext = (place: Node) =>
    !before?.isConnected ||
    before.compareDocumentPosition(place) === Node.DOCUMENT_POSITION_FOLLOWING;
  const next = near.find(isNext) ?? (before && findPlaces(before)[0]) ?? near[0];
  if (next) return next;

  for (let around = target.parentNode; around; around = around.parentNode) {
    const [place] = findPlaces(around);
    if (place) return place;
  }
  return undefined;
}

const findPlaces = (around: Node) =>
  around instanceof Element
    ? [...around.querySelectorAll<HTMLElement>(PLACES)].filter(
        (place) =>
          place.checkVisibility({ visibilityProperty: true }) &&
          !place.matches(':disabled, [aria-disabled=true], [inert] *, [aria-hidden=true] *'),
      )
    : [];
