import { isSame } from '@/core/drafts/rebase';
import { EmptyAnswerError } from '@/core/writes/sendOnce';
import type { Making } from '@/core/writes/useWrite';
import { readAnswer, type DocumentDescription, type DocumentForm } from './description';

export const checkId = (operation: { field: string }) => (data: unknown) => {
  if (!readAnswer(operation, data)?.id) throw new EmptyAnswerError(operation.field);
};

/** With another customer a form has become another document: the first stays as it is. */
export const isSameCustomer = (form: DocumentForm, sent: DocumentForm) =>
  form.contactId === sent.contactId;

/** How a document is made, and found again should the answer get lost. */
export const toMaking = (kind: DocumentDescription): Making<any, { input: any }> => ({
  document: kind.create.document,
  typename: kind.typename,
  async findMade({ input }, before, client) {
    const made = await kind.findMade(input, before, client);
    return made && { [kind.create.field]: made };
  },
  idOf: (data) => readAnswer(kind.create, data).id,
  nameOf: ({ input }) => kind.numberField && `#${input[kind.numberField]}`,
  // Its form had none as long as the app put it in.
  toForm: (_, { input }) => kind.numberField && { [kind.numberField]: input[kind.numberField] },
  isAlike: (one, other) => isSame(kind.toContent(one.input), kind.toContent(other.input)),
  isSameForm: isSameCustomer,
  check: checkId(kind.create),
  success: kind.texts.created,
  // Other new ones that are open get the next number.
  refetch: [...kind.stale, 'TradespersonDetails'],
});
