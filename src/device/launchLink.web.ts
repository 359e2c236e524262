const WAITING_KEY = 'waitingPage';
let spent = false;

/** The address with the screens that lay open there. One from elsewhere has none. */
const readEntry = () => ({
  path: location.pathname + location.search,
  screens: history.state?.screens as string | undefined,
});
const loadedAnew = readEntry();

/** An address doesn't say what its page lies on: the browser keeps that with each step of its history. */
let open: string | undefined;
function leaveEntry() {
  // The next step begins a moment after the screens have changed, and they may change again by then.
  if (!readEntry().screens) history.replaceState({ ...history.state, screens: open }, '');
}
addEventListener('beforeunload', leaveEntry);
// A browser that is put away may end the page without another word.
addEventListener('visibilitychange', leaveEntry);

/** In the browser the address is the link, and follows the screens from then on. */
export const launchLink: typeof import('./launchLink').launchLink = {
  read: async () => location.href,
  // A login link loads the app anew.
  keepPage: (path) => sessionStorage.setItem(WAITING_KEY, path),
  keptPage: () => sessionStorage.getItem(WAITING_KEY) ?? undefined,
  spend() {
    spent = true;
    sessionStorage.removeItem(WAITING_KEY);
    history.replaceState(history.state, '', '/');
  },
  // A reload opens the page again.
  arrive() {
    spent = true;
  },
  keepScreens(screens) {
    leaveEntry();
    open = JSON.stringify(screens, toKept);
  },
  findScreens(path) {
    const entry = [readEntry(), loadedAnew].find((each) => each.path === path && each.screens);
    return entry && JSON.parse(entry.screens!);
  },
  // A link that nobody has followed yet still waits for whoever signs in.
  leavePage() {
    if (spent) launchLink.spend();
  },
};

/** A navigator's params have led to the screens in it, and would do so again. */
function toKept(name: string, value: any) {
  if (name === 'stale') return undefined;
  return value?.state ? { ...value, params: undefined } : value;
}
