import { useState } from 'react';
import { useNetworkCheck } from '@/core/writes/networkCheck';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { errorReporter } from '@/device/errorReporter';
import { getAddressMessage } from './refusal';

/** For what somebody asks who isn't signed in. */
export const signedOut = { context: { requiresAuth: false } };

type Options = {
  /** Whether there is enough to ask with; says what is missing. */
  isComplete(): boolean;
  /** Resolves to where the mail goes, if the engineer has said it. */
  request(): Promise<string | void>;
  onAddressRefused?(message: string): void;
};

/**
 * "Send me a link", with what the engineer sees before and after: the input, the news that a mail
 * is on its way, or that something went wrong.
 */
export function useLinkMail({ isComplete, request, onAddressRefused = () => {} }: Options) {
  const [view, setView] = useState<'input' | 'sent' | 'error'>('input');
  const { checkNetworkBeforePress } = useNetworkCheck();

  const [send, busy, sentTo] = useAsyncAction(request, {
    onComplete: () => setView('sent'),
    onError(error) {
      const message = getAddressMessage(error);
      if (message) return onAddressRefused(message);
      errorReporter.captureException(error);
      setView('error');
    },
  });
  const submit = checkNetworkBeforePress(() => isComplete() && send());

  return { view, busy, sentTo, submit, backToInput: () => setView('input') };
}

export type LinkMail = ReturnType<typeof useLinkMail>;
