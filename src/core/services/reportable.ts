import * as contract from '@/api/types';
import { isIdName } from '../data/target';

/** What the gateway's contract lets somebody choose from; its yes and no about a user are "1" and "0". */
const choices = new Set<string>(['1', '0', ...Object.values(contract).flatMap(Object.values)]);

const ID = /^[\w:-]+$/;
const DATE = /^\d{4}-\d\d-\d\d(T[\d:.]+(Z|[+-]\d\d:\d\d)?)?$/;

/**
 * What the error reporter may know of the app's data: ids, numbers, dates and choices. Any other text
 * could describe a person or be what somebody typed, so only that there is one stays.
 */
export function toReportable(value: unknown, name = ''): unknown {
  if (Array.isArray(value)) return value.map((each) => toReportable(each, name));
  if (value && typeof value === 'object')
    return Object.fromEntries(
      Object.entries(value).map(([key, part]) => [key, toReportable(part, key)]),
    );
  if (typeof value !== 'string' || value === '') return value;
  return (isIdName(name) && ID.test(value)) || DATE.test(value) || choices.has(value) ? value : '…';
}
