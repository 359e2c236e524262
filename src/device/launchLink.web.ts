/** In the browser the address is the link, and follows the screens from then on. */
export const launchLink: typeof import('./launchLink').launchLink = {
  read: async () => location.href,
  spend() {
    history.replaceState(history.state, '', '/');
  },
};
