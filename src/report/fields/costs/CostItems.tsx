import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/kit/Icon';
import { Micro } from '@/ui/kit/Micro';
import { P } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { theme } from '@/ui/theme';
import type { LabourItem, PartItem } from '../../costs/items';
import type { FieldProps } from '../fieldProps';
import { getRowKey, type useRows } from '../useRows';
import { CostItem, type CostLook } from './CostItem';

type Item = LabourItem & PartItem;

type Props = Pick<FieldProps, 'form' | 'field'> & {
  items: ReturnType<typeof useRows<Item>>;
  look: CostLook;
  /** The row that adds an item. Left out, there is none. */
  addLabel?: string;
};

/** The items of a job's labour, or of its parts. */
export function CostItems({ form, field, items, look, addLabel }: Props) {
  const [newKey, setNewKey] = useState<string>();
  function add() {
    const item: Item = { name: '', [look.amount]: '' };
    items.add(item);
    setNewKey(getRowKey(item));
  }
  return (
    <>
      {items.rows.map((item, at) => {
        const key = getRowKey(item);
        return (
          <CostItem
            key={key}
            form={form}
            path={`${field.name}[${at}]`}
            label={`${look.label} ${at + 1}`}
            look={look}
            name={item.name ?? ''}
            amount={String(item[look.amount] ?? '')}
            isNew={key === newKey}
            onChange={(changes) => items.change(key, changes)}
            onDelete={() => items.remove(key)}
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

/** An item that follows from the job's rates. */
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
