import type { ApolloClient } from '@apollo/client';
import { operationName } from '@/api/doc';
import { TradespersonDetailsDocument } from '@/api/generated/TradespersonDetails';
import type { TradespersonDetails } from '@/api/types';
import { EmptyAnswerError } from '@/core/data/gatewayErrors';
import { fetchNow } from '@/core/data/refetch';
import { unanswered } from '@/core/drafts/unanswered';
import { inTime } from '@/core/writes/inTime';
import { readAnswer, type DocumentDescription } from './description';

type Profile = TradespersonDetails['tradesperson'];

export function getNextNumbers(profile: Profile) {
  if (!profile) return {};
  // The gateway may begin to count with the first.
  const getNext = (name: string) =>
    profile.counters?.find(({ counterName }) => counterName === name)?.nextNumber ?? 0;
  return { invoiceNumber: getNext('invoice'), quoteNumber: getNext('quote') };
}

/**
 * A new document gets the next number only as it is sent: another phone may have used up the one that its form showed.
 * One that was typed stays, unless it is known to be that of an earlier save.
 */
export async function addNumber(
  { create, numberField }: DocumentDescription,
  input: any,
  client: ApolloClient,
) {
  if (!numberField) return input;
  const typed = input[numberField];
  const isUsedUp = unanswered
    .find(operationName(create.document))
    .some(({ found }) => found && readAnswer(create, found)[numberField] === typed);
  if (typed && !isUsedUp) return input;
  const asked = fetchNow(client, TradespersonDetailsDocument, {}, 'no-cache');
  const profile = (await inTime(asked))?.tradesperson;
  if (!profile) throw new EmptyAnswerError(numberField);
  return { ...input, [numberField]: String(getNextNumbers(profile)[numberField]) };
}
