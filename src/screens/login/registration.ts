import type { RegisterTradespersonInput } from '@/api/types';
import { isValidEmail } from '@/ui/kit/validation';

export type Registration = RegisterTradespersonInput;

export const trades = ['Gas Engineer', 'Plumber', 'Electrician', 'Other'];

const isStringEmptyOrWhiteSpace = (text = '') => /^ *$/.test(text);

/** The fields that keep a registration from being sent. */
export const findInvalid = (registration: Registration) =>
  (Object.keys(registration) as (keyof Registration)[]).filter((field) =>
    field === 'emailAddress'
      ? !isValidEmail(registration[field])
      : isStringEmptyOrWhiteSpace(registration[field]),
  );
