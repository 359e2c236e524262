import type * as phone from './updates';

/** A browser loads the latest version by itself. */
export const updates: typeof phone.updates = {
  running: () => undefined,
  syncNow: async () => {},
  followChannel() {},
  restart: async () => location.reload(),
};

export const useUpdateStatus: typeof phone.useUpdateStatus = () => ({ status: null, progress: 0 });
