import { analytics } from '@/device/analytics';
import { errorReporter } from '@/device/errorReporter';
import { recorder } from '@/device/recorder';
import { waitMs } from '../time/dates';
import { toReportable } from './reportable';
import { isSuppressed } from './userContext';

/** Tells analytics what the engineer did; fire and forget. */
export function trackEvent(name: string, properties: object = {}) {
  if (!isSuppressed('analytics')) analytics.track(name, properties);
  const set = Object.entries(properties).filter(([, value]) => value != null);
  const data = toReportable(Object.fromEntries(set)) as object;
  errorReporter.addBreadcrumb({ category: 'Event', message: name, data });
}

/** For an event that must have arrived before the app goes on. It fails where it can't be sent. */
export async function trackEventAndTriggerUploading(name: string, properties?: object) {
  trackEvent(name, properties);
  await analytics.flush();
  await waitMs(500);
}

type ScreenView = { previousScreen?: string | null; nextScreen: string; elapsedTimeInMS: number };

export function trackScreen({
  previousScreen = 'No previous screen',
  nextScreen,
  elapsedTimeInMS,
}: ScreenView) {
  if (!isSuppressed('analytics')) {
    analytics.screen(nextScreen, {
      current_screen_time_ms: elapsedTimeInMS,
      current_screen: previousScreen,
      selected_screen: nextScreen,
      selected_screen_name: nextScreen,
    });
  }
  errorReporter.addBreadcrumb({
    category: 'Navigation',
    message: `Navigate to ${nextScreen}`,
    data: { from: previousScreen, timeOnScreen: elapsedTimeInMS },
  });
}

// The session recorder. What it misses is no concern of the engineer's.
const quietly = (telling: Promise<unknown>) => void telling.catch(() => {});

const whileRecording = async (tell: () => Promise<unknown>) => {
  if (!isSuppressed('recorder') && (await recorder.isRecording())) await tell();
};

export function startSmartlookRecording() {
  if (!isSuppressed('recorder')) quietly(recorder.record());
}

export const stopSmartlook = () => quietly(recorder.stop());

export const identifyInSmartlook = (userId: string, traits?: Record<string, string>) =>
  quietly(whileRecording(() => recorder.identify(userId, traits)));

export const trackScreenInSmartlook = (name: string) =>
  quietly(whileRecording(() => recorder.enterScreen(name)));

export const logEventInSmartlook = (name: string, properties?: Record<string, string>) =>
  quietly(whileRecording(() => recorder.logEvent(name, properties)));
