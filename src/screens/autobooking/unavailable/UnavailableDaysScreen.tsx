import { useMemo, useState } from 'react';
import { useUnavailableDates } from '@/api/generated/UnavailableDates';
import { useParseQuery } from '@/api/queryResults';
import type { UnavailableDates } from '@/api/types';
import { isSame } from '@/core/drafts/rebase';
import { useDraft } from '@/core/drafts/useDraft';
import { useRouteParams } from '@/core/navigation/useNavigation';
import { trackEvent } from '@/core/services/analytics';
import { formatISODay } from '@/core/time/dates';
import { mainToasts } from '@/core/toast';
import { ask } from '@/device/ask';
import { now } from '@/device/clock';
import { EditorScreen } from '@/ui/frame/EditorScreen';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import {
  calculateUpdates,
  findProblems,
  hasProblem,
  isSameRange,
  toRow,
  type SavedRange,
  type UnavailableDateRangeRow,
} from './dateRanges';
import { DateRangesField } from './DateRangesField';
import { useSaveUnavailableDates, type Known } from './useSaveUnavailableDates';

const frame = { title: 'Become Unavailable', testID: 'screen-unavailable-days' };
const question = {
  title: 'Discard changes',
  message: 'Are you sure you want to discard your changes and close without saving?',
  no: 'Cancel',
  yes: 'Discard',
};

/** Tells the partner on which days the engineer takes no jobs. */
export function UnavailableDaysScreen() {
  const { partnerSettingsId } = useRouteParams('UnavailableDays');
  const [listed] = useState(() => ({
    tpPartnerId: partnerSettingsId,
    after: formatISODay(now()),
  }));
  const query = useUnavailableDates({ variables: listed, fetchPolicy: 'cache-and-network' });
  const saved = useParseQuery(query, toRanges);

  if (saved.data) return <DaysEditor listed={listed} saved={saved.data} isOld={query.loading} />;
  return (
    <ModalScreen
      {...frame}
      query={saved}
      failure="Failed to load your unavailable days"
      background="grey"
    />
  );
}

function toRanges({ tradesperson }: UnavailableDates): SavedRange[] {
  if (!tradesperson?.partner) throw new Error('The gateway knows no such partner');
  return tradesperson.partner.unavailableDates ?? [];
}

/** The draft holds only what the engineer does: what is stored may change under it. */
function DaysEditor(known: Known) {
  const { listed, saved } = known;
  const draft = useDraft<Edits>(`unavailableDays/${listed.tpPartnerId}`, nothing);
  const { added, deleted } = draft.value;
  const savedRows = useMemo(() => saved.map((range) => toRow(range, now())), [saved]);
  /** As they were at the last "Save": what has changed since is judged at the next. */
  const [checked, setChecked] = useState(() =>
    // Some of what was typed earlier may have reached the gateway all the same.
    added.filter(({ startDate, endDate }) => startDate && endDate),
  );
  /** What the engineer has made of them so far. */
  function withEdits(stored: UnavailableDateRangeRow[]) {
    const kept = stored.filter(({ rangeId }) => !deleted.includes(rangeId!));
    // Once the gateway has a new row, the saved one takes its place: nothing moves under a thumb. One that
    // was never sent stays: its dates may not be the last that the engineer chooses.
    const isSaved = (row: UnavailableDateRangeRow) =>
      checked.includes(row) && kept.some((other) => isSameRange(other, row));
    return [...kept, ...added.filter((row) => !isSaved(row))];
  }
  const rows = withEdits(savedRows);
  const isChanged = () => draft.isChanged() && !isSame(rows, savedRows);

  const update = useSaveUnavailableDates(known);
  async function save() {
    setChecked(rows);
    if (rows.some((row) => hasProblem(row, listed.after))) return undefined;

    const updates = await update((stored) =>
      calculateUpdates(stored, withEdits(stored.map((range) => toRow(range, now())))),
    );
    if (!updates) return undefined;
    if (updates.removed.some(({ updateAutobookAvailability }) => updateAutobookAvailability))
      await ask('Deleted dates', STILL_CLOSED, [{ text: 'OK' }]);
    return updates;
  }

  const putInPlace = (row: UnavailableDateRangeRow, next: UnavailableDateRangeRow[]) =>
    draft.change({ added: added.flatMap((other) => (other === row ? next : other)) });
  return (
    <EditorScreen
      {...frame}
      look="modal"
      draft={{ ...draft, isChanged, backSince: isChanged() ? draft.backSince : undefined }}
      question={question}
      onBack={() => trackEvent('Unavailable days dismissed')}
      save={save}
    >
      <DateRangesField
        rows={rows}
        findProblems={(row) => (checked.includes(row) ? findProblems(row, listed.after) : {})}
        onAdd={() => draft.change({ added: [...added, newRow()] })}
        onChange={(row, patch) => putInPlace(row, [{ ...row, ...patch }])}
        onDelete={(row) =>
          row.rangeId ? draft.change({ deleted: [...deleted, row.rangeId] }) : putInPlace(row, [])
        }
        onTapUneditable={() =>
          mainToasts.showToast('Saved dates can only be deleted', { mode: 'error' })
        }
      />
    </EditorScreen>
  );
}

const STILL_CLOSED =
  'You will become available again for Callouts but not for Boiler Service Autobooking. You may need to set this up again from Settings > Edit availability.';

type Edits = { added: UnavailableDateRangeRow[]; deleted: string[] };
const nothing: Edits = { added: [], deleted: [] };
const newRow = () => ({ startDate: '', endDate: '', updateAutobookAvailability: true });
