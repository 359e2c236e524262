import type { ApolloCache, ApolloClient } from '@apollo/client';
import { UnavailableDatesDocument } from '@/api/generated/UnavailableDates';
import { UpdateUnavailableDatesDocument } from '@/api/generated/UpdateUnavailableDates';
import type {
  UnavailableDatesVariables,
  UpdateUnavailableDates,
  UpdateUnavailableDatesVariables,
} from '@/api/types';
import { useDataClient } from '@/core/data/client';
import type { Before } from '@/core/drafts/unanswered';
import type { FormDraft } from '@/core/drafts/useDraft';
import { trackEvent } from '@/core/services/analytics';
import { isBeingWritten } from '@/core/writes/turns';
import { useSettle } from '@/core/writes/useSettle';
import { useChange } from '@/core/writes/useWrite';
import { now } from '@/device/clock';
import {
  calculateUpdates,
  isSameRange,
  toForm,
  toInput,
  withStored,
  type DaysForm,
  type SavedRange,
} from './dateRanges';

type Updates = ReturnType<typeof calculateUpdates>;

export type Known = {
  /** Names the list, which the calendar reads, too. */
  listed: UnavailableDatesVariables;
  saved: SavedRange[];
  /** The gateway's own answer is still on its way. */
  isOld: boolean;
};

const fail = () => trackEvent('Unavailable days update failed');

/** Adds and deletes days off in one go. */
export function useSaveUnavailableDates(
  { listed, saved, isOld }: Known,
  draft: FormDraft<DaysForm>,
) {
  const client = useDataClient();
  const settle = useSettle();
  const [change] = useChange(UpdateUnavailableDatesDocument, {
    form: draft,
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
  return async (): Promise<Updates | undefined> => {
    const thing = `unavailableDates/${listed.tpPartnerId}`;
    // What an earlier save does, also one whose answer got lost, isn't done again.
    const isLater = draft.isTried() || isBeingWritten(thing);
    if (!draft.isChanged() && !isLater) return { added: [], removed: [] };
    let updates: Updates | undefined;
    const answer = await change(thing, async () => {
      let stored = saved;
      async function load() {
        if (isOld || isLater) stored = await readStored(listed, client);
        return toForm(stored);
      }
      const form = await settle(draft, load, FAILURE);
      if (!form) return void fail();
      updates = calculateUpdates(stored, withStored(form, stored, now()));
      return isEmpty(updates)
        ? undefined
        : { partnerId: listed.tpPartnerId, updates: toInput(updates) };
    });
    return answer || (updates && isEmpty(updates)) ? updates : undefined;
  };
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
