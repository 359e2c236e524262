import type { ApolloClient } from '@apollo/client';
import { operationName } from '@/api/doc';
import { TradespersonDetailsDocument } from '@/api/generated/TradespersonDetails';
import type { TradespersonDetails } from '@/api/types';
import { fetchNow } from '@/core/data/refetch';
import type { FormDraft } from '@/core/drafts/useDraft';
import { inTime } from '@/core/writes/sendOnce';
import { unanswered } from '@/core/writes/unanswered';
import type { DocumentDescription, DocumentForm } from './description';

type Profile = TradespersonDetails['tradesperson'];

export function getNextNumbers(profile: Profile) {
  const getNext = (name: string) =>
    profile?.counters?.find(({ counterName }) => counterName === name)?.nextNumber;
  return { invoiceNumber: getNext('invoice'), quoteNumber: getNext('quote') };
}

/**
 * The number that the app puts into a new document may be used up by an earlier one whose answer got lost: then it is
 * asked for again. One that was typed stays, unless it is known to be that of the earlier one.
 */
export async function renumber<Form extends DocumentForm>(
  { create, numberField }: DocumentDescription<any, Form>,
  { value, getState }: FormDraft & { value: Form },
  client: ApolloClient,
): Promise<Form> {
  if (!numberField) return value;
  const own = getState().values[numberField];
  const earlier = unanswered.find(operationName(create.document));
  const isUsedUp = earlier.some(({ found, variables }) =>
    found ? variables.input[numberField] === value[numberField] : !own,
  );
  if (!isUsedUp) return value;
  // Of one that is still on its way nobody has counted the number yet.
  await Promise.allSettled(earlier.map((sent) => unanswered.getRun(sent).answer));
  const asked = fetchNow(client, TradespersonDetailsDocument, {}, 'no-cache');
  const next = getNextNumbers((await inTime(asked))?.tradesperson)[numberField];
  return next ? { ...value, [numberField]: String(next) } : value;
}
