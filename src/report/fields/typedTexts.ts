import type { TextInputProps } from 'react-native';
import { format } from '@/core/time/dates';
import { now } from '@/device/clock';
import { parseDecimalInput, withPoint } from '@/ui/kit/decimal';
import type { Typing } from '@/ui/kit/useTypedText';
import type { FieldDefinition } from '../sheet/definition';
import { toISODay } from '../sheet/storedValues';
import type { FieldRules } from './form';

export type TypedText = Typing & {
  rules?: FieldRules;
  placeholder?: string;
  keyboard?: TextInputProps['keyboardType'];
  /** The value as a caption. */
  toCaption?(value: string): string;
  /** Stands behind the text. */
  hasUnit?: boolean;
  /** Shows by the input's line, too, that a value is out of its limits. */
  marksLimits?: boolean;
  /** With what an empty field begins. */
  toStart?(): string;
  /** It is only right once it is complete: nothing is said while it is being typed. */
  isPatient?: boolean;
  /** Its parts are corrected one by one. All else is typed anew as a whole. */
  hasParts?: boolean;
  toTestID?(field: FieldDefinition): string;
};

/** "-1.5", ".5" and "-" pass, "5." and "1,5" don't. */
export const decimalPattern = /^-?\d*(\.\d+)?$/;
const decimal: TypedText = {
  rules: { pattern: { value: decimalPattern, message: 'The value needs to be a valid number' } },
  // Some phones' number pads have a comma alone.
  toValue: withPoint,
  hasUnit: true,
};

/** Texts of a fixed form, by the type of their field. */
export const typedTexts = {
  number: {
    rules: {
      pattern: { value: /^\d+$/, message: 'The value needs to be a valid whole number' },
    },
    marksLimits: true,
  },
  money: {
    rules: {
      pattern: {
        value: /^(\d+(\.\d{0,2})?|\.?\d{1,2})$/,
        message: 'The value needs to be a valid monetary amount',
      },
    },
    clean: parseDecimalInput,
    toValue: withPoint,
    toCaption: (value) => `£${value}`,
    marksLimits: true,
  },
  reading: { ...decimal, placeholder: 'Tap to add reading' },
  calculated: { ...decimal, toTestID: ({ name }) => `${name}-calculated` },
  isodate: {
    rules: {
      check: (day) => (day && !toISODay(day) ? 'Date format must be day-month-year' : undefined),
    },
    placeholder: 'DD-MM-YYYY',
    keyboard: 'number-pad',
    clean: maskDay,
    toStart: () => format(now(), 'dd-MM-yyyy'),
    isPatient: true,
    hasParts: true,
  },
} satisfies Record<string, TypedText>;

/**
 * Puts the hyphens of "25-12-2026" between the digits; behind a whole date another begins. Where a part is deleted
 * and typed anew, it waits until the date has all of its digits again: before that nobody knows which are missing.
 */
export function maskDay(typed: string, before: string) {
  if (typed.length < before.length) return typed;
  const [, ...pasted] = /^(\d\d?)\D(\d\d?)\D(\d{2}|\d{4})$/.exec(typed) ?? [];
  if (pasted.length > 0 && !before) return pasted.map((part) => part.padStart(2, '0')).join('-');
  const digits = typed.replace(/\D/g, '');
  const isTypedOn = typed.startsWith(before) && before === toDay(before.replace(/\D/g, ''));
  if (isTypedOn && digits.length > 8) return toDay(digits.slice(8));
  return isTypedOn || digits.length === 8 ? toDay(digits) : typed;
}

const toDay = (digits: string) =>
  [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4, 8)].filter(Boolean).join('-');
