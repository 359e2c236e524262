import type { ApolloClient } from '@apollo/client';
import { TradespersonDetailsDocument } from '@/api/generated/TradespersonDetails';
import type { SetProfile, SetProfileVariables, TradespersonDetails } from '@/api/types';
import { EmptyAnswerError } from '../data/gatewayErrors';
import { fetchNow } from '../data/refetch';
import { isSame } from '../drafts/rebase';
import type { Before } from '../drafts/unanswered';

export type Profile = NonNullable<TradespersonDetails['tradesperson']>;

export async function fetchProfile(client: ApolloClient): Promise<Profile> {
  const data = await fetchNow(client, TradespersonDetailsDocument, {});
  if (!data?.tradesperson) throw new EmptyAnswerError('The gateway answered without a profile');
  return data.tradesperson;
}

/** After a lost answer: whether the profile has it all. */
export async function findSavedProfile(
  { updates }: SetProfileVariables,
  _before: Before,
  client: ApolloClient,
): Promise<SetProfile | undefined> {
  const profile = await fetchProfile(client);
  const isSaved = Object.entries(updates).every(([field, value]) =>
    isSame(profile[field as keyof Profile], value),
  );
  return isSaved
    ? { setProfile: { __typename: 'SetProfileMutationResult', tradesperson: profile } }
    : undefined;
}
