/** A browser has no keychain: what the app keeps here ends with the tab. */
export const secureStore: typeof import('./secureStore').secureStore = {
  read: async (key) => sessionStorage.getItem(key),
  write: async (key, text) => sessionStorage.setItem(key, text),
  remove: async (key) => sessionStorage.removeItem(key),
};
