// Values that screens and navigation share without a common provider: read, replace or follow them.
// They outlast a logout; none is saved on the phone.
import { makeVar } from '@apollo/client';
import type { Anchor } from './navigation/anchors';
import type { Tabs } from './navigation/routes';

export { mockQueryStore } from '@/api/useGetMockData';

/** The forms that wait for a picker's answer. */
export const anchorStore = makeVar<Anchor[]>([]);

export const activeTabStore = makeVar<keyof Tabs>('HomeTab');

/** The route entered last: to a screen that is only being built, the one its user comes from. */
export const previousScreenStore = makeVar('');

export const activeRouteName = makeVar('');

/** How many sheets are open over the screens. */
export const openSheets = makeVar(0);

export const feedbackDevToolsConfigStore = makeVar({
  skipDelay: false,
  ignoreBlockingFeedback: false,
  forceRequestAllFeedback: false,
});

export const restartWasTriggered = makeVar(false);
