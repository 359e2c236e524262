/** Phones only. */
export const recorder: typeof import('./recorder').recorder = {
  start: async () => {},
  record: async () => {},
  stop: async () => {},
  isRecording: async () => false,
  identify: async () => {},
  enterScreen: async () => {},
  logEvent: async () => {},
};
