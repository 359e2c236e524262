import { EmptyAnswerError } from '@/core/data/gatewayErrors';
import { isSame } from '@/core/drafts/rebase';
import type { Making } from '@/core/writes/useWrite';
import { readAnswer, type DocumentDescription, type DocumentForm } from './description';
import { addNumber } from './nextNumber';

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
  nameOf: (data) => kind.numberField && `#${readAnswer(kind.create, data)[kind.numberField]}`,
  // It gets its number as it is sent.
  toForm: (data) =>
    kind.numberField && { [kind.numberField]: readAnswer(kind.create, data)[kind.numberField] },
  // Each gets the number after the one before.
  thing: kind.numberField ?? null,
  complete: kind.numberField
    ? async ({ input }, client) => ({ input: await addNumber(kind, input, client) })
    : undefined,
  isAlike: (one, other) => isSame(kind.toContent(one.input), kind.toContent(other.input)),
  isSameForm: isSameCustomer,
  check: checkId(kind.create),
  success: kind.texts.created,
  // Other new ones that are open get the next number.
  refetch: [...kind.stale, 'TradespersonDetails'],
});
