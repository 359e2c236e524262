import { expect, test } from 'vitest';
import { jobFields } from '@/jobs/jobFields';
import { findProblem, toTextRules } from './valueRules';

const limits = { min: { value: 0.01, message: 'Too low' }, max: 199.99 };

test.each([
  ['', limits, undefined],
  ['0', limits, 'Too low'],
  ['199.99', limits, undefined],
  ['200', limits, ''],
  ['-1', { min: 0 }, ''],
  ['', { required: true }, 'This field is required'],
  ['  ', { required: true }, 'This field is required'],
])('"%s" under %j: %s', (value, rules, problem) => {
  expect(findProblem(value, rules)).toBe(problem);
});

const { config } = jobFields.find(({ name }) => name === 'postcode')!;

test.each([
  ['AB1 2CD', true],
  ['ab12cd', true],
  ['GIR 0AA', true],
  ['AB1 2CD ', true],
  ['GIR 0AAX', true],
  ['X AB1 2CD', true],
  ['AB1', false],
])('the postcode "%s" can be saved: %s', (postcode, isFine) => {
  expect(findProblem(postcode, toTextRules(config)) === undefined).toBe(isFine);
});
