import { useMemo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { rebase } from '@/core/drafts/rebase';
import { randomUUID } from '@/device/randomUUID';
import { putItem, removeItem } from '@/report/costs/items';
import type { Form } from '@/report/fields/form';
import { useField } from '@/report/fields/useForm';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Heading3 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { P, Strong } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { Stack } from '@/ui/kit/Stack';
import { SummaryLabel } from '@/ui/kit/SummaryItem';
import { theme } from '@/ui/theme';
import { palette } from '@/ui/theme/palette';
import { CostSheet } from './CostSheet';
import { looks, type CostKind, type EditableItem } from './looks';

type Props = {
  form: Form;
  kind: CostKind;
  total: string;
  /** What an item costs. */
  toText(item: EditableItem): string;
  /** At a fixed price there is nothing to add. */
  canAdd?: boolean;
  /** Above the items. */
  children?: ReactNode;
};

/** What is typed in an item's sheet, and what that opened with. Its form holds it, so that the phone keeps it. */
type OpenItem = { item: EditableItem; from: EditableItem };

/** The labour of a job, or its parts. */
export function CostList({ form, kind, total, toText, canAdd = true, children }: Props) {
  const look = looks[kind];
  const [saved, setItems] = useField<readonly EditableItem[]>(form, kind);
  const items = useMemo(() => look.read(saved, randomUUID), [look, saved]);
  const openName = `${kind}/open`;
  const [opened, setOpened] = useField<OpenItem | undefined>(form, openName);
  const stored = items.find(({ key }) => key === opened?.from.key);

  // Those that came without a key keep the one they have got here: after a restart it is the same item.
  const open = (item: EditableItem) =>
    form.change({ [kind]: items, [openName]: { item, from: item } });

  return (
    <View>
      <View style={styles.header}>
        <Heading3 bold>{look.heading}</Heading3>
        <Heading3 bold>{total}</Heading3>
      </View>
      <Stack dividers>
        {children}
        {items.map((item, at) => (
          <ItemCard
            key={item.key}
            title={`${look.item} ${at + 1}`}
            text={item.name ?? ''}
            subText={toText(item)}
            onPress={() => open(item)}
            onDelete={() => setItems(removeItem(items, item.key))}
          />
        ))}
        {canAdd && (
          <ActionCard label={look.add} icon="plus" onPress={() => open({ key: randomUUID() })} />
        )}
      </Stack>
      {opened && (
        <CostSheet
          look={look}
          item={stored ? rebase(opened.item, opened.from, stored) : opened.item}
          onChange={(item) => setOpened({ ...opened, item })}
          onSave={(item) => form.change({ [kind]: putItem(items, item), [openName]: undefined })}
          onClose={() => setOpened(undefined)}
        />
      )}
    </View>
  );
}

type ItemProps = {
  title: string;
  text: string;
  subText: string;
  onPress(): void;
  onDelete(): void;
};

const ItemCard = ({ title, text, subText, onPress, onDelete }: ItemProps) => (
  <View style={styles.item}>
    <PressableOpacity onPress={onPress} style={styles.row}>
      <View style={styles.texts}>
        <SummaryLabel>{title}</SummaryLabel>
        <P>
          <Strong>{text}</Strong>
        </P>
        <P>{subText}</P>
      </View>
      <Icon name="arrowRight" color="mid" />
    </PressableOpacity>
    <PressableOpacity aria-label={`Delete ${title}`} onPress={onDelete} style={styles.delete}>
      <Icon name="trash" color="error" />
      <P color="error">Delete</P>
    </PressableOpacity>
  </View>
);

/** What follows from the job's rates. */
export const LockedCard = ({ title, text }: { title: string; text: string }) => (
  <View style={[styles.row, styles.locked]}>
    <View style={styles.texts}>
      <SummaryLabel>{title}</SummaryLabel>
      <P>{text}</P>
    </View>
    <Icon name="lockNew" color="mid" />
  </View>
);

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    columnGap: space[3],
    paddingHorizontal: space[4],
    paddingTop: space[6],
    paddingBottom: space[3],
  },
  item: { backgroundColor: colors.background.white },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: space[3], padding: space[4] },
  texts: { flex: 1, rowGap: space[1] },
  delete: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space[2],
    marginHorizontal: space[4],
    paddingVertical: space[3],
    borderTopWidth: 1,
    borderColor: colors.border.grey,
  },
  locked: { backgroundColor: palette.lockedRow },
});
