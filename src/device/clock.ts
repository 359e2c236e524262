import { constructFromSymbol } from 'date-fns/constants';
import { transpose } from 'date-fns/transpose';

const HOUR_MS = 3_600_000;

const summers: Record<number, { start: number; end: number }> = {};

/** Clocks in the UK are an hour ahead of UTC from the last Sunday of March to that of October, at 1:00 UTC. */
function getSummer(year: number) {
  const lastSunday = (month: number) => {
    const date = new Date(Date.UTC(year, month, 31, 1));
    return date.setUTCDate(31 - date.getUTCDay());
  };
  return (summers[year] ??= { start: lastSunday(2), end: lastSunday(9) });
}

function getLead(time: number) {
  const { start, end } = getSummer(new Date(time).getUTCFullYear());
  return time >= start && time < end ? HOUR_MS : 0;
}

/** A date whose UTC parts are what a clock in the UK shows. */
const toFace = (date: Date) => new Date(date.getTime() + getLead(date.getTime()));

function turn(date: Date, change: (face: Date) => number) {
  const time = change(toFace(date));
  return date.setTime(time - getLead(time - HOUR_MS));
}

/**
 * A date that goes by the clock of the UK, wherever the phone is: the customers are there, and so are the
 * slots that they are promised. What `date-fns` makes of it goes by that clock, too. Seconds are the same
 * everywhere.
 */
class UKDate extends Date {
  [constructFromSymbol](moment: Date | number | string) {
    return toUKDate(moment);
  }
  override getFullYear() {
    return toFace(this).getUTCFullYear();
  }
  override getMonth() {
    return toFace(this).getUTCMonth();
  }
  override getDate() {
    return toFace(this).getUTCDate();
  }
  override getDay() {
    return toFace(this).getUTCDay();
  }
  override getHours() {
    return toFace(this).getUTCHours();
  }
  override getMinutes() {
    return toFace(this).getUTCMinutes();
  }
  override getTimezoneOffset() {
    return getLead(this.getTime()) / -60_000;
  }
  override setFullYear(...parts: Parameters<Date['setFullYear']>) {
    return turn(this, (face) => face.setUTCFullYear(...parts));
  }
  override setMonth(...parts: Parameters<Date['setMonth']>) {
    return turn(this, (face) => face.setUTCMonth(...parts));
  }
  override setDate(day: number) {
    return turn(this, (face) => face.setUTCDate(day));
  }
  override setHours(...parts: Parameters<Date['setHours']>) {
    return turn(this, (face) => face.setUTCHours(...parts));
  }
  override setMinutes(...parts: Parameters<Date['setMinutes']>) {
    return turn(this, (face) => face.setUTCMinutes(...parts));
  }
}

export const toUKDate = (moment: Date | number | string): Date =>
  // Where a test has set the clock, `new` makes plain dates only.
  Object.setPrototypeOf(new Date(moment), UKDate.prototype);

/** The same day and hour by the phone's own clock, for its date pickers; and back. */
export const toPhoneDate = (date: Date) => transpose(date, (moment) => new Date(moment));
export const fromPhoneDate = (date: Date) => transpose(date, toUKDate);

/** The app reads the time here and nowhere else, so that a test can fix the day in one place. */
export const now = () => toUKDate(Date.now());
