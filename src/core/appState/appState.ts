import type { ForegroundState } from '@/device/appState';

export type AppStateHandlers = {
  onChange?(state: ForegroundState): void;
  onForeground?(): void;
  onBackground?(): void;
};

/** Leaving by way of "inactive" is one departure: only the first step away counts. */
export function handleAppStateChange(
  last: ForegroundState,
  next: ForegroundState,
  { onChange, onForeground, onBackground }: AppStateHandlers,
) {
  if (next === 'active') onForeground?.();
  else if (last === 'active') onBackground?.();
  onChange?.(next);
}
