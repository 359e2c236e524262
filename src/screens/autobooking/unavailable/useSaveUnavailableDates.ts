import type { ApolloCache, ApolloClient } from '@apollo/client';
import { useRef } from 'react';
import { UnavailableDatesDocument } from '@/api/generated/UnavailableDates';
import { UpdateUnavailableDatesDocument } from '@/api/generated/UpdateUnavailableDates';
import type {
  UnavailableDatesVariables,
  UpdateUnavailableDates,
  UpdateUnavailableDatesVariables,
} from '@/api/types';
import { useDataClient } from '@/core/data/client';
import type { Before } from '@/core/drafts/unanswered';
import { trackEvent } from '@/core/services/analytics';
import { inTime } from '@/core/writes/inTime';
import { isBeingWritten } from '@/core/writes/turns';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { useChange } from '@/core/writes/useWrite';
import { now } from '@/device/clock';
import { calculateUpdates, isSameRange, toInput, type SavedRange } from './dateRanges';

type Updates = ReturnType<typeof calculateUpdates>;

export type Known = {
  /** Names the list, which the calendar reads, too. */
  listed: UnavailableDatesVariables;
  saved: SavedRange[];
  /** The gateway's own answer is still on its way. */
  isOld: boolean;
};

/** Adds and deletes days off in one go. */
export function useSaveUnavailableDates({ listed, saved, isOld }: Known) {
  const client = useDataClient();
  const tellFailure = useTellFailure();
  const hasFailed = useRef(false);

  function fail() {
    hasFailed.current = true;
    trackEvent('Unavailable days update failed');
  }
  const [change] = useChange(UpdateUnavailableDatesDocument, {
    failure: FAILURE,
    findMade: (variables, before, client) => findStored(variables, listed, before, client),
    refetch: ['UnavailableDates'],
    event: (_answer, { updates: { add = [], remove = [] } }) => [
      'Unavailable days updated',
      {
        num_new_dates: add!.length,
        num_new_dates_update_autobook_availability: add!.filter(
          ({ updateAutobookAvailability }) => updateAutobookAvailability,
        ).length,
        num_deleted_dates: remove!.length,
      },
    ],
    onDone: (answer) => showStored(answer, listed, client.cache),
    onFailed: fail,
  });

  /** Resolves to what was changed, or to nothing after a failure. */
  return async (compare: (stored: SavedRange[]) => Updates): Promise<Updates | undefined> => {
    const thing = `unavailableDates/${listed.tpPartnerId}`;
    // What an earlier save does, also one whose answer got lost, isn't done again.
    const isLater = hasFailed.current || isBeingWritten(thing);
    let updates: Updates | undefined = compare(saved);
    if (isEmpty(updates) && !isLater) return updates;
    const answer = await change(thing, async () => {
      if (isOld || isLater) updates = await compareStored(compare);
      if (!updates || isEmpty(updates)) return undefined;
      return { partnerId: listed.tpPartnerId, updates: toInput(updates) };
    });
    return answer || (updates && isEmpty(updates)) ? updates : undefined;
  };

  async function compareStored(compare: (stored: SavedRange[]) => Updates) {
    try {
      return compare(await inTime(readStored(listed, client)));
    } catch (error) {
      tellFailure(error, FAILURE);
      return void fail();
    }
  }
}

const isEmpty = ({ added, removed }: Updates) => added.length + removed.length === 0;

const FAILURE = 'Failed to update unavailable days.';

/** What the gateway says of the listed ranges now. */
async function readStored(listed: UnavailableDatesVariables, client: ApolloClient) {
  const { data } = await client.query({
    query: UnavailableDatesDocument,
    variables: listed,
    fetchPolicy: 'network-only',
  });
  return data?.tradesperson?.partner?.unavailableDates ?? [];
}

/** After a lost answer: the new ranges are there, and the deleted ones gone. */
async function findStored(
  { updates: { add, remove } }: UpdateUnavailableDatesVariables,
  listed: UnavailableDatesVariables,
  before: Before,
  client: ApolloClient,
): Promise<UpdateUnavailableDates | undefined> {
  const stored = await readStored(listed, client);
  const isAdded = (range: (typeof stored)[number]) => !before.knew(range);
  const isDone =
    (add ?? []).every((asked) =>
      stored.some((range) => isAdded(range) && isSameRange(range, asked)),
    ) && !stored.some(({ id }) => remove?.includes(id));
  return isDone ? {} : undefined;
}

/** The calendar marks the days at once, also while the connection is too bad to ask for them again. */
const showStored = (
  { updateUnavailableDates }: UpdateUnavailableDates,
  listed: UnavailableDatesVariables,
  cache: ApolloCache,
) =>
  cache.updateQuery({ query: UnavailableDatesDocument, variables: listed }, (held) => {
    const stored = updateUnavailableDates?.tradespersonPartner?.unavailableDates;
    const partner = held?.tradesperson?.partner;
    if (!stored || !partner) return undefined;
    const unavailableDates = stored
      .filter(({ endDate }) => endDate >= listed.after)
      .map((range) => ({
        status: 'pending',
        createdAt: now().toISOString(),
        ...partner.unavailableDates?.find(({ id }) => id === range.id),
        ...range,
      }));
    return { tradesperson: { ...held.tradesperson!, partner: { ...partner, unavailableDates } } };
  });
