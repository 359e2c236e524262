let spent = false;

/** In the browser the address is the link, and follows the screens from then on. */
export const launchLink: typeof import('./launchLink').launchLink = {
  read: async () => location.href,
  spend() {
    spent = true;
    history.replaceState(history.state, '', '/');
  },
  // A link that nobody has followed yet still waits for whoever signs in.
  forgetPage() {
    if (spent) launchLink.spend();
  },
};
