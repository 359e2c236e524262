import { makeVar } from '@apollo/client';
import { createContext, useContext } from 'react';
import { isE2E } from '@/device/launchArguments';

export type ToastOptions = { mode: 'error' | 'success' };
export type ToastState = ToastOptions & { message: string; visible: boolean };

const TOAST_DELAY_MS = 2000;

/** One place on screen where toasts appear: the latest message replaces the one before it. */
export function createToastChannel() {
  const state = makeVar<ToastState>({ message: '', mode: 'error', visible: false });
  let timer: ReturnType<typeof setTimeout> | undefined;

  function hideToast() {
    clearTimeout(timer);
    if (state().visible) state({ ...state(), visible: false });
  }

  function showToast(message: string, { mode }: ToastOptions) {
    clearTimeout(timer);
    state({ message, mode, visible: true });
    // An end-to-end run reads at its own pace and taps the toast away.
    if (!isE2E()) timer = setTimeout(hideToast, TOAST_DELAY_MS);
  }

  return { state, showToast, hideToast };
}

export type ToastChannel = ReturnType<typeof createToastChannel>;

/** The app's own channel; `ui/Toaster` draws it over everything but native modals. */
export const mainToasts = createToastChannel();

/** Filled by each modal screen with a channel of its own. */
export const ModalToastContext = createContext<ToastChannel | undefined>(undefined);

export const useToast = () => mainToasts;

/** The nearest modal's channel, or the app's own outside of modals. */
export const useNearestToast = () => useContext(ModalToastContext) ?? mainToasts;
export const useModalToast = useNearestToast;
