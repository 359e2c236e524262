import { add } from '../time/dates';

type Times = {
  /** When the engineer was last asked to update. */
  prompted: string | null;
  /** When the store first had something newer. */
  detected: string | null;
  canInstantlyUpdate: boolean;
};

/** The store has a day to update the app by itself; then the engineer is asked, once a day. */
export function isPromptDue(now: Date, { prompted, detected, canInstantlyUpdate }: Times) {
  const isDayOver = (since: string) => add(new Date(since), { days: 1 }) < now;
  if (prompted && !isDayOver(prompted)) return false;
  return canInstantlyUpdate || (detected !== null && isDayOver(detected));
}
