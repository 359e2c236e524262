/** What a row of actions shows, and what waits behind "More": all fit, or the first few. */
export function splitActions<Action>(actions: Action[], customOverflowNumber = 0) {
  const shown = customOverflowNumber || (actions.length > 3 ? 2 : actions.length);
  return { shown: actions.slice(0, shown), overflowing: actions.slice(shown) };
}
