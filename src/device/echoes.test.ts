import { expect, test } from 'vitest';
import { createEchoes } from './echoes';

const NEXT = { pageX: 300, pageY: 800, target: 'Next' };
const SEND = { pageX: 310, pageY: 790, target: 'Send as Email' };

/** "Next" is pressed at 0. Times are the phone's; the app may hear of a touch later. */
test.each([
  ['a double tap on what the new screen has there', 120, SEND, 250, 250, true],
  ['the same, heard of once the screen is drawn', 120, SEND, 250, 900, true],
  ['a second try on a phone that took long to open it', 700, SEND, 800, 800, true],
  ['a press after a look at the new screen', 120, SEND, 600, 600, false],
  ['a quick press elsewhere', 120, { ...SEND, pageY: 400 }, 250, 250, false],
  ['a double tap where nothing has opened', undefined, SEND, 250, 250, false],
  ['a double tap on what has stayed: a tab', 120, NEXT, 250, 250, false],
])('%s', (_, openedAt, touch, timestamp, heardAt, isEcho) => {
  const echoes = createEchoes();
  expect(echoes.isEcho({ ...NEXT, timestamp: 0 }, 0)).toBe(false);
  if (openedAt) echoes.opened(openedAt);
  expect(echoes.isEcho({ ...touch, timestamp }, heardAt)).toBe(isEcho);
});

test('a third press in a row is an echo, too; the next one counts', () => {
  const echoes = createEchoes();
  echoes.isEcho({ ...NEXT, timestamp: 0 }, 0);
  echoes.opened(100);
  const press = (at: number) => echoes.isEcho({ ...SEND, timestamp: at }, at);
  expect([250, 500, 1000].map(press)).toEqual([true, true, false]);
});
