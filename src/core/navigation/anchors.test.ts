import { expect, test } from 'vitest';
import { returnToAnchor, stillWaiting, type Anchor } from './anchors';

const anchors: Anchor[] = ['SelectContact', 'AddNewContact'].map((screen) => ({
  anchor: 'EditJob',
  screen,
  params: { jobId: '1', customerId: 'old' },
}));
const open = (name: string, params?: object, type = 'PUSH') => ({
  type,
  source: 'top',
  payload: { name, params },
});
const toForm = (params: object) => ({
  source: 'top',
  type: 'NAVIGATE',
  payload: { name: 'EditJob', params, pop: true },
});

test.each([
  [
    'a pick returns to the form and wins over its older params',
    'SelectContact',
    open('AddNewJob', { customerId: 'new' }),
    toForm({ jobId: '1', customerId: 'new' }),
  ],
  [
    'params of a route inside a tab are found',
    'AddNewContact',
    open(
      'Authenticated',
      { screen: 'Home', params: { screen: 'JobInfo', params: { id: 7 } } },
      'POP_TO',
    ),
    toForm({
      jobId: '1',
      customerId: 'old',
      screen: 'JobInfo',
      params: { id: 7 },
      id: 7,
    }),
  ],
  [
    'without params the form gets its own back',
    'SelectContact',
    open('Authenticated', undefined, 'REPLACE'),
    toForm({ jobId: '1', customerId: 'old' }),
  ],
])('%s', (_case, top, action, expected) => {
  expect(returnToAnchor(anchors, { name: top, key: 'top' }, action)).toEqual(expected);
});

test.each([
  ['another picker of the form', 'SelectContact', open('AddNewContact')],
  ['the form itself opens something', 'EditJob', open('JobInfo')],
  ['going back', 'SelectContact', { type: 'GO_BACK', source: 'top' }],
  [
    'new terms over the picker',
    'SelectContact',
    { ...open('TermsAndConditions'), source: undefined },
  ],
])('left as it is: %s', (_case, top, action) => {
  expect(returnToAnchor(anchors, { name: top, key: 'top' }, action)).toBe(action);
});

test.each([
  [true, 'EditJob AddNewContact'],
  [true, 'EditJob SelectContact TermsAndConditions'],
  [false, 'SelectContact EditJob'],
  [false, 'EntryPoint'],
])('a form still waits: %s, with %s open', (expected, names) => {
  const routes = names.split(' ').map((name) => ({ name }));
  expect(stillWaiting(anchors, routes)).toBe(expected);
});
