import { ApolloClient, ApolloLink, gql } from '@apollo/client';
import { Subject, throwError } from 'rxjs';
import { expect, test } from 'vitest';
import { SetJobNotesDocument } from '@/api/generated/SetJobNotes';
import { createInMemoryCache } from '../data/cache';
import { createDraft } from '../drafts/draft';
import { mainToasts } from '../toast';
import { callHook } from './callHook';
import { useChange, useWrite } from './useWrite';

const settle = () => new Promise((resolve) => setTimeout(resolve));

test('an older save that fails says nothing once a newer one of its form is on its way', async () => {
  const sent: Subject<ApolloLink.Result>[] = [];
  const link = new ApolloLink(() => {
    sent.push(new Subject());
    return sent.at(-1)!;
  });
  const client = new ApolloClient({ cache: createInMemoryCache(), link });
  const form = createDraft({ from: { notes: '' }, values: { notes: '' } });
  const [change] = callHook(client, () =>
    useChange(SetJobNotesDocument, { form, failure: 'Failed' }),
  );
  const save = (notes: string) => {
    form.change({ notes });
    return form.save(() => change('17', async () => ({ id: '17', notes })));
  };
  const fail = async (index: number) => {
    await settle();
    sent[index].error(new TypeError('Failed to fetch'));
    await settle();
    return mainToasts.state().message;
  };
  mainToasts.showToast('', { mode: 'success' });
  void save('Ring first');
  void save('Ring first, the dog is loose');
  expect(await fail(0)).toBe('');
  expect(await fail(1)).toBe('Failed');
});

test('what was typed while a save was being prepared may not be stored, whatever becomes of that', async () => {
  const link = new ApolloLink(() => throwError(() => new TypeError('Failed to fetch')));
  const client = new ApolloClient({ cache: createInMemoryCache(), link });
  const form = createDraft({ from: { notes: '' }, values: { notes: 'Ring first' } });
  const [change] = callHook(client, () => useChange(SetJobNotesDocument, { form }));
  await form.save(() =>
    change('17', async () => {
      form.change({ notes: 'Ring twice' });
      return { id: '17', notes: 'Ring first' };
    }),
  );
  // What the first save has stored all the same is no clash with what was typed since.
  expect(form.putOn({ notes: 'Ring first' })).toEqual([]);
});

test('an older save undoes no newer one, nor what was read before it; others pass', async () => {
  let stored: Record<string, string> = { notes: '', total: '£20' };
  const arriving: (() => void)[] = [];
  const link = new ApolloLink(({ variables }) => {
    const answer = new Subject<ApolloLink.Result>();
    arriving.push(() => {
      stored = { ...stored, ...variables.input };
      answer.next({ data: { update: variables.id } });
      answer.complete();
    });
    return answer;
  });
  const client = new ApolloClient({ cache: createInMemoryCache(), link });
  const document = gql`
    mutation Update($id: ID!, $input: JSON!) {
      update(id: $id, input: $input)
    }
  `;
  const [[write], [change]] = callHook(
    client,
    () => [useWrite(document), useChange(document, {})] as const,
  );
  const setWhole = (changes: object) =>
    change('17', async () => ({ id: '17', input: { ...stored, ...changes } }));

  void setWhole({ total: '£40' });
  void setWhole({ total: '£100' });
  void setWhole({ notes: 'Flue is unsafe' });
  void write({ id: '17', input: { paidAt: 'today' } });
  void write({ id: '18', input: {} });
  await settle();
  expect(arriving).toHaveLength(2);
  // Each starts the next.
  for (let index = 0; index < 5; index += 1) {
    arriving[index]();
    await settle();
  }
  expect(stored).toEqual({ notes: 'Flue is unsafe', total: '£100', paidAt: 'today' });
});
