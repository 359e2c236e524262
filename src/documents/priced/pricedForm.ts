import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import type { LineItemInput } from '@/api/types';
import { rebase } from '@/core/drafts/rebase';
import { parseISO } from '@/core/time/dates';
import { nullify } from '@/core/writes/nullify';
import type { DocumentForm, StoredDocument } from '../description';
import { toDocumentForm } from '../fill';
import { mapToLineItemInput } from './lineItems';

/** What a customer is charged, and a word for them. */
type Price = {
  lineItems?: LineItemInput[] | null;
  discountType?: string | null;
  /** Pounds or percent, by the type. */
  discountAmount?: number | null;
  additionalComment?: string | null;
};

/** What is typed in a line item's sheet. Its form holds it, so that the phone keeps it as well. */
export type OpenItem = {
  /** Its place as it was opened; -1 for a new item. */
  at: number;
  item: LineItemInput;
  /** What it opened with. */
  from: LineItemInput;
};

/** The open item on top of the items as they are now: some may have come, gone or changed elsewhere. */
export function readOpenItem({ at, item, from }: OpenItem, lineItems: LineItemInput[]) {
  const stored = item.id ? lineItems.find(({ id }) => id === item.id) : lineItems[at];
  return { stored, item: stored ? rebase(item, from, stored) : { ...item, id: undefined } };
}

/** What the forms of invoices and quotes have in common. */
export type PricedForm = DocumentForm &
  Price & {
    lineItems: LineItemInput[];
    /** Drafts on phones know it by this name. */
    openLine?: OpenItem;
  };

/** The price of a stored paper, or of one that has yet to get any. */
export const toPrice = (stored?: Price | null) => ({
  lineItems: (stored?.lineItems ?? []).map(mapToLineItemInput),
  discountType: stored?.discountType,
  discountAmount: stored?.discountAmount,
  additionalComment: stored?.additionalComment,
});

export const toPricedForm = (stored: StoredDocument & Price): PricedForm => ({
  ...toDocumentForm(stored),
  ...toPrice(stored),
});

/** Without addresses the stored ones stay as they are. */
export function toPricedInput<Form extends PricedForm>(
  form: Form,
  { withAddresses }: { withAddresses: boolean },
) {
  const { contactAddressId, jobAddressId, openLine: _, ...written } = form;
  return nullify({
    ...written,
    additionalComment: form.additionalComment || null,
    ...(withAddresses && { contactAddressId, jobAddressId }),
  });
}

/** The same work for the same customer, whatever its number and its day. */
export const toPricedContent = ({
  contactId,
  jobId,
  lineItems,
}: Pick<PricedForm, 'contactId' | 'jobId' | 'lineItems'>) => [contactId, jobId, lineItems];

/** Whether a paper is the one that was just sent: each new form has a moment of its own. */
export const isSameMoment = (found: string | null | undefined, sent: string) =>
  Boolean(found) && differenceInSeconds(parseISO(found!), parseISO(sent)) === 0;
