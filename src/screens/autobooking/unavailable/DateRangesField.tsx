import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { format, parseISO } from '@/core/time/dates';
import { now } from '@/device/clock';
import { Card } from '@/ui/kit/Card';
import { Checkbox } from '@/ui/kit/Checkbox';
import { DatePicker } from '@/ui/kit/DatePicker';
import { DividerComponent, VerticalDivider } from '@/ui/kit/dividers';
import { Icon } from '@/ui/kit/Icon';
import { P } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { SummaryLabel } from '@/ui/kit/SummaryItem';
import { theme } from '@/ui/theme';
import type { FormRow as Row } from './dateRanges';

type DateName = 'startDate' | 'endDate';
type Problems = { [Name in DateName]?: string };

type Props = {
  rows: Row[];
  findProblems(row: Row): Problems;
  onAdd(): void;
  onChange(row: Row, patch: Partial<Row>): void;
  onDelete(row: Row): void;
  onTapUneditable(): void;
};

/** Ranges of days, one card for each. Saved ones can only be deleted. */
export function DateRangesField({ rows, findProblems, onAdd, onChange, ...press }: Props) {
  const [target, setTarget] = useState<{ row: Row; name: DateName }>();
  const [start, setStart] = useState(now);

  function openPicker(row: Row, name: DateName) {
    if (row[name]) setStart(parseISO(row[name]));
    setTarget({ row, name });
  }
  return (
    <View style={styles.rows}>
      {rows.map((row, index) => (
        <RangeCard
          key={row.rangeId ?? index}
          row={row}
          problems={findProblems(row)}
          deleteID={`delete-unavailableDates[${index}]`}
          onPickDate={(name) => openPicker(row, name)}
          onToggle={() =>
            onChange(row, { updateAutobookAvailability: !row.updateAutobookAvailability })
          }
          {...press}
        />
      ))}
      <Card onPress={onAdd} testID="add-new-dates-button" aria-label="Add new dates">
        <View style={styles.add}>
          <P color="action">Add new dates</P>
          <Icon name="plus" color="action" width={25} height={25} />
        </View>
      </Card>
      <DatePicker
        isVisible={target !== undefined}
        date={start}
        onCancel={() => setTarget(undefined)}
        onConfirm={(date) => {
          if (target) onChange(target.row, { [target.name]: format(date, 'yyyy-MM-dd') });
          setStart(date);
          setTarget(undefined);
        }}
      />
    </View>
  );
}

type CardProps = Pick<Props, 'onDelete' | 'onTapUneditable'> & {
  row: Row;
  problems: Problems;
  deleteID: string;
  onPickDate(name: DateName): void;
  onToggle(): void;
};

function RangeCard({
  row,
  problems,
  deleteID,
  onPickDate,
  onToggle,
  onDelete,
  onTapUneditable,
}: CardProps) {
  const isSaved = Boolean(row.rangeId);
  const pick = (name: DateName) => (isSaved ? onTapUneditable : () => onPickDate(name));
  return (
    <Card aria-label="Days when you're unavailable" style={styles.card}>
      <View style={styles.dates}>
        <DateCell
          caption="FROM"
          date={row.startDate}
          problem={problems.startDate}
          testID="add-from-dates"
          onPress={pick('startDate')}
        />
        <VerticalDivider />
        <DateCell
          caption="TO"
          note="(Available on)"
          date={row.endDate}
          problem={problems.endDate}
          testID="add-to-dates"
          onPress={pick('endDate')}
        />
        <VerticalDivider />
        <PressableOpacity
          role="button"
          aria-label={`Delete ${toWords(row)}`}
          testID={deleteID}
          onPress={() => onDelete(row)}
          style={styles.delete}
        >
          <Icon name="trash" color="error" />
        </PressableOpacity>
      </View>
      <DividerComponent />
      {isSaved ? (
        <PressableOpacity onPress={onTapUneditable} style={styles.cell}>
          <P>
            {row.updateAutobookAvailability
              ? 'For both Callouts and Boiler Services'
              : 'Only for Callouts'}
          </P>
          {row.failedToSync && <P color="error">There was an issue writing back to Brightwell</P>}
        </PressableOpacity>
      ) : (
        <Checkbox
          label="Also unavailable for Boiler Services"
          isSelected={row.updateAutobookAvailability}
          onPress={onToggle}
          paddingHorizontal={4}
        />
      )}
    </Card>
  );
}

/** "20 March to 3 April", as far as it has been filled in. */
const toWords = ({ startDate, endDate }: Row) =>
  [startDate, endDate]
    .filter(Boolean)
    .map((date) => format(parseISO(date), 'd MMMM'))
    .join(' to ');

type CellProps = {
  caption: string;
  note?: ReactNode;
  date: string;
  problem?: string;
  testID: string;
  onPress(): void;
};

const DateCell = ({ caption, note, date, problem, testID, onPress }: CellProps) => (
  <PressableOpacity role="button" testID={testID} onPress={onPress} style={styles.date}>
    <View style={styles.caption}>
      <SummaryLabel>{caption}</SummaryLabel>
      {note && (
        <P size={0} lineHeight={0}>
          {note}
        </P>
      )}
    </View>
    <P color={date ? 'black' : 'mid'}>
      {date ? format(parseISO(date), 'dd-MM-yyyy') : 'DD-MM-YYYY'}
    </P>
    {problem && <P color="error">{problem}</P>}
  </PressableOpacity>
);

const { space } = theme.tokens;
const cell = { padding: space[4], gap: space[1] };
const styles = StyleSheet.create({
  rows: { gap: space[2], padding: space[2], paddingTop: space[4] },
  add: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  card: { padding: 0, overflow: 'hidden' },
  dates: { flexDirection: 'row' },
  cell,
  // Room for a whole date on a narrow phone.
  date: { ...cell, flex: 1, paddingRight: space[2] },
  caption: { minHeight: space[5], flexDirection: 'row', alignItems: 'center', gap: space[1] },
  delete: { padding: space[4], justifyContent: 'center' },
});
