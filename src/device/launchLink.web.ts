const WAITING_KEY = 'waitingPage';
let spent = false;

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
  // A page that is loaded anew, or gone back to. What comes from elsewhere has no state until it is open.
  isOwnPage: (path) => history.state !== null && path === location.pathname + location.search,
  // A link that nobody has followed yet still waits for whoever signs in.
  leavePage() {
    if (spent) launchLink.spend();
  },
};
