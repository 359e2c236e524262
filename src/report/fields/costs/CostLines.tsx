import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/kit/Icon';
import { Micro } from '@/ui/kit/Micro';
import { P } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { theme } from '@/ui/theme';
import type { LabourLine, PartLine } from '../../costs/lines';
import type { FieldProps } from '../fieldProps';
import { getRowKey, type useRows } from '../useRows';
import { CostLine, type CostLook } from './CostLine';

type Line = LabourLine & PartLine;

type Props = Pick<FieldProps, 'form' | 'field'> & {
  lines: ReturnType<typeof useRows<Line>>;
  look: CostLook;
  /** The row that adds a line. Left out, there is none. */
  addLabel?: string;
};

/** The lines of a job's labour, or of its parts. */
export function CostLines({ form, field, lines, look, addLabel }: Props) {
  const [newKey, setNewKey] = useState<string>();
  function add() {
    const line: Line = { name: '', [look.amount]: '' };
    lines.add(line);
    setNewKey(getRowKey(line));
  }
  return (
    <>
      {lines.rows.map((line, at) => {
        const key = getRowKey(line);
        return (
          <CostLine
            key={key}
            form={form}
            path={`${field.name}[${at}]`}
            label={`${look.label} ${at + 1}`}
            look={look}
            name={line.name ?? ''}
            amount={String(line[look.amount] ?? '')}
            isNew={key === newKey}
            onChange={(changes) => lines.change(key, changes)}
            onDelete={() => lines.remove(key)}
          />
        );
      })}
      {addLabel && (
        <PressableOpacity onPress={add} style={styles.row}>
          <P color="action">{addLabel}</P>
          <Icon name="plus" color="action" />
        </PressableOpacity>
      )}
    </>
  );
}

type StaticCostItemProps = { name: string; value: string; costIsLocked?: boolean };

/** A line that follows from the job's rates. */
export const StaticCostItem = ({ name, value, costIsLocked }: StaticCostItemProps) => (
  <View style={styles.row}>
    <P flex="flexibile">{name}</P>
    <Micro color="dark">{value}</Micro>
    {costIsLocked && <Icon name="roundLock" color="dark" />}
  </View>
);

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space[2],
    minHeight: 56,
    borderTopWidth: 1,
    borderColor: colors.border.grey,
  },
});
