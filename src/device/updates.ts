import {
  channel,
  checkForUpdateAsync,
  createdAt,
  fetchUpdateAsync,
  isEmbeddedLaunch,
  isEmergencyLaunch,
  isEnabled,
  reloadAsync,
  runtimeVersion,
  setUpdateRequestHeadersOverride,
  updateId,
  useUpdates,
} from 'expo-updates';

export type UpdateStatus =
  | 'CHECKING_FOR_UPDATE'
  | 'DOWNLOADING_PACKAGE'
  | 'INSTALLING_UPDATE'
  | 'UPDATE_INSTALLED'
  | 'UP_TO_DATE'
  | 'UNKNOWN_ERROR';

/** New versions of the app's code that come over the air. Without a server in the settings they are off. */
export const updates = {
  /** What runs now; nothing while that is simply the version from the store. */
  running: () =>
    isEnabled && (!isEmbeddedLaunch || isEmergencyLaunch)
      ? { version: runtimeVersion, channel, updateId, createdAt, isEmergencyLaunch }
      : undefined,

  /** Fetches what is new. The app restarts into it at once if asked, else at its next start. */
  async syncNow(isImmediate = false) {
    if (!isEnabled) return;
    const { isAvailable, isRollBackToEmbedded } = await checkForUpdateAsync();
    if (!isAvailable && !isRollBackToEmbedded) return;
    await fetchUpdateAsync();
    if (isImmediate) await reloadAsync();
  },

  /** From now on updates come from this channel; from the build's own without a name. */
  followChannel(name: string) {
    if (isEnabled) setUpdateRequestHeadersOverride(name ? { 'expo-channel-name': name } : null);
  },

  restart: () => reloadAsync(),
};

/** Follows the way of an update to the phone; `progress` runs from 0 to 1. */
export function useUpdateStatus(): { status: UpdateStatus | null; progress: number } {
  const state = useUpdates();
  return { status: toStatus(state), progress: state.downloadProgress ?? 0 };
}

function toStatus(state: ReturnType<typeof useUpdates>): UpdateStatus | null {
  if (state.isRestarting) return 'INSTALLING_UPDATE';
  if (state.isDownloading) return 'DOWNLOADING_PACKAGE';
  if (state.isUpdatePending) return 'UPDATE_INSTALLED';
  if (state.isChecking) return 'CHECKING_FOR_UPDATE';
  if (state.checkError ?? state.downloadError) return 'UNKNOWN_ERROR';
  return state.lastCheckForUpdateTimeSinceRestart ? 'UP_TO_DATE' : null;
}
