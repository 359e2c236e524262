import { useEffect, useState } from 'react';
import { useUnavailableDates } from '@/api/generated/UnavailableDates';
import { useParseQuery } from '@/api/queryResults';
import type { UnavailableDates } from '@/api/types';
import { useDraft } from '@/core/drafts/useDraft';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { trackEvent } from '@/core/services/analytics';
import { formatISODay } from '@/core/time/dates';
import { mainToasts } from '@/core/toast';
import { ask } from '@/device/ask';
import { now } from '@/device/clock';
import { randomUUID } from '@/device/randomUUID';
import { EditorScreen } from '@/ui/frame/EditorScreen';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import {
  findProblems,
  hasProblem,
  toForm,
  toSent,
  withStored,
  type DaysForm,
  type FormRow,
  type SavedRange,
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

function DaysEditor(known: Known) {
  const { listed, saved } = known;
  const { goBack } = useNavigation();
  const draft = useDraft(`unavailableDays/${listed.tpPartnerId}`, () => toForm(saved));
  const { change, getState, putOn, value } = draft;
  // What is stored may change under the form: the gateway answers later, or an earlier save gets through.
  useEffect(() => void putOn(toForm(saved)), [saved, putOn]);
  const rows = withStored(value, saved, now());
  /** The rows of the last "Save": what has changed since is judged at the next. */
  const [checked, setChecked] = useState<string[]>([]);

  const update = useSaveUnavailableDates(known, draft);
  async function save(put: (changes: DaysForm) => void) {
    setChecked(rows.map(({ key }) => key));
    if (rows.some((row) => hasProblem(row, listed.after))) return undefined;

    put(toSent(getState().values));
    const updates = await update();
    if (!updates) return undefined;
    const isStillClosed = updates.removed.some((range) => range.updateAutobookAvailability);
    // The save is over before that is read: another may wait for its turn.
    return { read: isStillClosed && tellStillClosed() };
  }

  function remove({ key, rangeId }: FormRow) {
    const rangeIds = { ...value.rangeIds };
    if (rangeId) delete rangeIds[rangeId];
    change({ rows: value.rows.filter((row) => row.key !== key), rangeIds });
  }
  // With other days it is another range: the first may be on its way.
  const edit = ({ key }: FormRow, patch: Partial<FormRow>) =>
    change({
      rows: value.rows.map((row) =>
        row.key === key ? { ...row, ...patch, key: randomUUID() } : row,
      ),
    });
  return (
    <EditorScreen
      {...frame}
      look="modal"
      draft={draft}
      question={question}
      onBack={() => trackEvent('Unavailable days dismissed')}
      save={save}
      onSaved={async ({ read }) => {
        await read;
        goBack();
      }}
    >
      <DateRangesField
        rows={rows}
        findProblems={(row) => (checked.includes(row.key) ? findProblems(row, listed.after) : {})}
        onAdd={() => change({ rows: [...value.rows, newRow()] })}
        onChange={edit}
        onDelete={remove}
        onTapUneditable={() =>
          mainToasts.showToast('Saved dates can only be deleted', { mode: 'error' })
        }
      />
    </EditorScreen>
  );
}

const STILL_CLOSED =
  'You will become available again for Callouts but not for Boiler Service Autobooking. You may need to set this up again from Settings > Edit availability.';

let reading: Promise<unknown> | undefined;
/** Two saves may be through together: once is enough. */
const tellStillClosed = () =>
  (reading ??= ask('Deleted dates', STILL_CLOSED, [{ text: 'OK' }]).finally(() => {
    reading = undefined;
  }));

const newRow = (): FormRow => ({
  key: randomUUID(),
  startDate: '',
  endDate: '',
  updateAutobookAvailability: true,
});
