import { useRef, useState } from 'react';
import { DismissSuggestionDocument } from '@/api/generated/DismissSuggestion';
import { useGetSuggestions as useSuggestionsQuery } from '@/api/generated/GetSuggestions';
import { useFeedback } from '@/core/feedback/useFeedback';
import { trackEvent } from '@/core/services/analytics';
import { useAppVersion } from '@/core/version/appVersion';
import { useWrite } from '@/core/writes/useWrite';
import { now } from '@/device/clock';
import { openWeb } from '@/device/links';
import { messenger } from '@/device/messenger';

type OwnWay = { isShown?: boolean; onPress(): void; onDismiss?(): void };

/** What the gateway recommends to this engineer, as far as this version of the app can show it. */
export function useGetSuggestions() {
  const { data } = useSuggestionsQuery();
  const { isAppVersionCompatible } = useAppVersion();
  const [dismissed, setDismissed] = useState<string[]>([]);
  const [tellGateway] = useWrite(DismissSuggestionDocument);
  const lastDismissal = useRef(0);
  const { requestFeedback, askForFeedback, closePopUp } = useFeedback('new-app');

  /** Suggestions that don't lead to an address, by name. */
  const ownWays: Record<string, OwnWay | undefined> = {
    help: { onPress: () => void messenger.presentMessenger() },
    feedback: {
      isShown: requestFeedback,
      onPress: () => askForFeedback(),
      onDismiss: () => void closePopUp('Home Screen Popup'),
    },
  };

  /** The next card is under the thumb at once: the second of two quick taps isn't meant for it. */
  const withPause = (dismiss: () => void) => () => {
    const time = now().getTime();
    if (time - lastDismissal.current < DOUBLE_TAP_MS) return;
    lastDismissal.current = time;
    dismiss();
  };

  return (data?.tradesperson?.suggestions ?? [])
    .filter((suggestion) => suggestion !== null)
    .filter(isAppVersionCompatible)
    .filter(({ id, name }) => !dismissed.includes(id) && ownWays[name]?.isShown !== false)
    .map((suggestion) => ({
      ...suggestion,
      isDismissable: suggestion.isDismissable ?? true,
      onPress: () => void (suggestion.url && openWeb(suggestion.url)),
      onDismiss() {
        const { id, text } = suggestion;
        trackEvent('Suggestion dismissed', { text });
        setDismissed((before) => [...before, id]);
        void tellGateway({ id });
      },
      ...ownWays[suggestion.name],
    }))
    .map((suggestion) => ({ ...suggestion, onDismiss: withPause(suggestion.onDismiss) }));
}

const DOUBLE_TAP_MS = 500;

export type ShownSuggestion = ReturnType<typeof useGetSuggestions>[number];
