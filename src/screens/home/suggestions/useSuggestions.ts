import { useState } from 'react';
import { DismissSuggestionDocument } from '@/api/generated/DismissSuggestion';
import { useGetSuggestions as useSuggestionsQuery } from '@/api/generated/GetSuggestions';
import type { GetSuggestions } from '@/api/types';
import { trackEvent } from '@/core/services/analytics';
import { useAppVersion } from '@/core/version/appVersion';
import { useWrite } from '@/core/writes/useWrite';
import { openWeb } from '@/device/links';
import { messenger } from '@/device/messenger';

type Suggestions = NonNullable<NonNullable<GetSuggestions['tradesperson']>['suggestions']>;
type Suggestion = NonNullable<Suggestions[number]>;

/** Suggestions that lead elsewhere than to their address, by name. */
const ownWays: Record<string, (() => unknown) | undefined> = {
  help: () => messenger.presentMessenger(),
};

/** Shown once the app can ask for feedback. */
const NOT_YET = ['feedback'];

/** What the gateway recommends to this engineer, as far as this version of the app can show it. */
export function useGetSuggestions() {
  const { data } = useSuggestionsQuery();
  const { isAppVersionCompatible } = useAppVersion();
  const [dismissed, setDismissed] = useState<string[]>([]);
  const [tellGateway] = useWrite(DismissSuggestionDocument);

  return (data?.tradesperson?.suggestions ?? [])
    .filter((suggestion) => suggestion !== null)
    .filter(isAppVersionCompatible)
    .filter(({ id, name }) => !dismissed.includes(id) && !NOT_YET.includes(name))
    .map((suggestion) => ({
      ...suggestion,
      isDismissable: suggestion.isDismissable ?? true,
      onPress: () => open(suggestion),
      onDismiss() {
        const { id, text } = suggestion;
        trackEvent('Suggestion dismissed', { text });
        setDismissed((before) => [...before, id]);
        void tellGateway({ id });
      },
    }));
}

export type ShownSuggestion = ReturnType<typeof useGetSuggestions>[number];

function open({ name, url }: Suggestion) {
  const ownWay = ownWays[name];
  if (ownWay) ownWay();
  else if (url) void openWeb(url);
}
