import { StyleSheet, View } from 'react-native';
import type { LineItemInput } from '@/api/types';
import { isSame } from '@/core/drafts/rebase';
import { fullyFormatAsMoney } from '@/core/money';
import { leavingQuestion } from '@/core/navigation/useGoBackConfirmation';
import { saysYes } from '@/core/writes/saysYes';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Heading3 } from '@/ui/kit/Heading';
import { Inline } from '@/ui/kit/Inline';
import { LargeActionCard } from '@/ui/kit/LargeActionCard';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { LineItemSheet } from './LineItemSheet';
import { readOpenItem, type PricedForm } from './pricedForm';

type Items = Pick<PricedForm, 'lineItems' | 'openLine'>;
type Props = Items & {
  onChange(patch: Partial<Items>): void;
  isTaxEnabled: boolean;
  /** Of a new item. */
  defaultTaxPercentage: number;
};

/** What is charged for, item by item; each opens in a sheet of its own. */
export function LineItemsInputGroup({
  lineItems,
  openLine,
  onChange,
  isTaxEnabled,
  defaultTaxPercentage,
}: Props) {
  const newItem: LineItemInput = {
    description: '',
    amount: 0,
    quantity: 1,
    taxPercentage: defaultTaxPercentage,
  };
  const open = (at: number, item = newItem) => onChange({ openLine: { at, item, from: item } });
  const close = (changed = lineItems) => onChange({ lineItems: changed, openLine: undefined });

  const opened = openLine && readOpenItem(openLine, lineItems);
  const stored = opened?.stored;
  const [leave] = useAsyncAction(async (item: LineItemInput) => {
    if (isSame(item, stored ?? newItem) || (await saysYes(leavingQuestion))) close();
  });

  return (
    <View>
      <Heading3 style={styles.heading}>Items</Heading3>
      <Stack dividers>
        {lineItems.map((item, index) => (
          <LineItem key={item.id ?? index} item={item} onPress={() => open(index, item)} />
        ))}
        <ActionCard
          label="Add Item"
          icon="plus"
          color="action"
          onPress={() => open(-1)}
          testID="add-item-button"
        />
      </Stack>
      {opened && (
        <LineItemSheet
          item={opened.item}
          isNew={!stored}
          isTaxEnabled={isTaxEnabled}
          onChange={(item) => onChange({ openLine: { ...openLine, item } })}
          onSave={() =>
            close(
              stored
                ? lineItems.map((each) => (each === stored ? opened.item : each))
                : [...lineItems, opened.item],
            )
          }
          onDelete={() => close(lineItems.filter((each) => each !== stored))}
          onClose={() => leave(opened.item)}
        />
      )}
    </View>
  );
}

const LineItem = ({ item, onPress }: { item: LineItemInput; onPress(): void }) => (
  <LargeActionCard onPress={onPress} testID="line-item">
    <Inline spreadItems align="center" spaceBetween={3}>
      <P flex="flexibile">{item.description}</P>
      <P>
        {item.quantity}x <P weight="700">{fullyFormatAsMoney(item.amount, '£')}</P>
      </P>
    </Inline>
  </LargeActionCard>
);

const styles = StyleSheet.create({
  heading: { marginHorizontal: theme.tokens.space[4], marginBottom: theme.tokens.space[2] },
});
