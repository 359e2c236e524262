const WAITING_KEY = 'waitingPage';
let spent = false;

/** The address, if the app has written it: one from elsewhere has no state until its page is open. */
const readOwnPage = () => (history.state ? location.pathname + location.search : undefined);
const loadedAnew = readOwnPage();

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
  isOwnPage: (path) => path === loadedAnew || path === readOwnPage(),
  // A link that nobody has followed yet still waits for whoever signs in.
  leavePage() {
    if (spent) launchLink.spend();
  },
};
