import { useEffect, useState } from 'react';
import { appState as device, type ForegroundState } from '@/device/appState';
import { useUpdatingRef } from '../react/hooks';
import { handleAppStateChange, type AppStateHandlers } from './appState';

/** Follows whether the app is in front. */
export function useAppState(handlers: AppStateHandlers = {}) {
  const [appState, setAppState] = useState<ForegroundState>(device.current);
  const latest = useUpdatingRef(handlers);

  useEffect(() => {
    let last = device.current();
    return device.onChange((next) => {
      setAppState(next);
      handleAppStateChange(last, next, latest.current);
      last = next;
    });
  }, [latest]);

  return { appState };
}
