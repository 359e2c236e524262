import { secureStore } from './secureStore';

/** Each tab has a session of its own. With a shared token all would go on as whoever signed in last. */
export const accessStore: typeof import('./accessStore').accessStore = {
  ...secureStore,
  readKeys: async () => Object.keys(sessionStorage),
};
