import { makeVar } from '@apollo/client';
import { isE2E } from '@/device/launchArguments';

type ToastOptions = { mode: 'error' | 'success' };

const TOAST_DELAY_MS = 2000;

const state = makeVar<ToastOptions & { message: string; visible: boolean }>({
  message: '',
  mode: 'error',
  visible: false,
});
let timer: ReturnType<typeof setTimeout> | undefined;

function hideToast() {
  clearTimeout(timer);
  if (state().visible) state({ ...state(), visible: false });
}

/** The latest message replaces the one before it. */
function showToast(message: string, { mode }: ToastOptions) {
  clearTimeout(timer);
  state({ message, mode, visible: true });
  // An end-to-end run reads at its own pace and taps the toast away.
  if (!isE2E()) timer = setTimeout(hideToast, TOAST_DELAY_MS);
}

/** What came up while the phone was locked is read by whoever comes back to it. */
function showAgain() {
  if (state().visible) showToast(state().message, state());
}

/** One for the whole app: the screen in front draws them, so a toast outlives the modal it came from. */
export const mainToasts = { state, showToast, showAgain, hideToast };
