import { CombinedGraphQLErrors } from '@apollo/client';
import { expect, test, vi } from 'vitest';
import { createSendOnce } from './sendOnce';

const lineDown = new TypeError('Failed to fetch');
const refusal = new CombinedGraphQLErrors({ errors: [{ message: 'No such customer' }] });

test('what was made although its answer got lost is not made again', async () => {
  const sendOnce = createSendOnce();
  const send = vi.fn().mockRejectedValueOnce(lineDown);
  expect(await sendOnce('Ann', send, async () => 'made')).toBe('made');

  send.mockRejectedValueOnce(lineDown);
  const stillDown = () => Promise.reject(lineDown);
  await expect(sendOnce('Bob', send, stillDown)).rejects.toBe(lineDown);
  await expect(sendOnce('Bob', send, stillDown)).rejects.toBe(lineDown);
  expect(await sendOnce('Bob', send, async () => 'made')).toBe('made');
  expect(send).toHaveBeenCalledTimes(2);
});

test('what never arrived is sent again; a refusal is not looked into', async () => {
  const sendOnce = createSendOnce();
  const send = vi.fn().mockRejectedValueOnce(lineDown).mockRejectedValueOnce(refusal);
  const findMade = vi.fn(async () => undefined);
  await expect(sendOnce('Ann', send, findMade)).rejects.toBe(lineDown);
  await expect(sendOnce('Bob', send, findMade)).rejects.toBe(refusal);
  expect(findMade).toHaveBeenCalledTimes(1);

  send.mockResolvedValueOnce('sent');
  expect(await sendOnce('Ann', send, findMade)).toBe('sent');
});
