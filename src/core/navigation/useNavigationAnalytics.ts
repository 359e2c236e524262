import { useCallback, useRef } from 'react';
import { now } from '@/device/clock';
import { noteOpening } from '@/device/presses';
import { useAppState } from '../appState/useAppState';
import { logEventInSmartlook, trackScreen, trackScreenInSmartlook } from '../services/analytics';
import { activeRouteName, activeTabStore, anchorStore, previousScreenStore } from '../stores';
import { stillWaiting } from './anchors';
import { focusedTab, navigationRef } from './ref';
import type { Tabs } from './routes';

/** Follows the engineer through the app: one screen view for each screen, with the time spent on the last. */
export function useNavigationAnalytics() {
  const tracked = useRef<string>(undefined);
  const since = useRef(now().getTime());

  const track = useCallback((nextScreen: string) => {
    const elapsedTimeInMS = now().getTime() - since.current;
    trackScreen({ previousScreen: tracked.current, nextScreen, elapsedTimeInMS });
  }, []);

  useAppState({
    onBackground: () => track('App Closed'),
    onForeground: () => {
      since.current = now().getTime();
    },
  });

  return useCallback(() => {
    noteOpening();
    keepStores();
    const name = navigationRef.getCurrentRoute()?.name;
    if (name && name !== tracked.current) {
      activeRouteName(name);
      track(name);
      trackScreenInSmartlook(name);
      logEventInSmartlook('Screen viewed', { screen: name });
      tracked.current = name;
      since.current = now().getTime();
    }
    previousScreenStore(tracked.current ?? '');
  }, [track]);
}

function keepStores() {
  const root = navigationRef.getRootState();
  const tab = focusedTab(root);
  if (tab) activeTabStore(tab as keyof Tabs);
  if (anchorStore().length > 0 && !stillWaiting(anchorStore(), root?.routes ?? [])) anchorStore([]);
}
