// Days and slots are those of the UK, whatever the machine's own zone.
process.env.TZ = 'Europe/London';

/** The gateway's time: the real one, or one that goes on from a moment that a test has set. */
export function createClock(day?: string) {
  let ahead = 0;
  const clock = {
    now: () => new Date(Date.now() + ahead),
    /** "2026-03-14" is that day at nine in the morning. Without a day the real time is back. */
    setDay(day?: string) {
      const moment = day?.length === 10 ? `${day}T09:00:00` : day;
      ahead = moment ? new Date(moment).getTime() - Date.now() : 0;
    },
  };
  clock.setDay(day);
  return clock;
}
