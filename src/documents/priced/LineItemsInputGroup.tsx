import { equal } from '@wry/equality';
import { StyleSheet, View } from 'react-native';
import type { LineItemInput } from '@/api/types';
import { fullyFormatAsMoney } from '@/core/money';
import { leavingQuestion } from '@/core/navigation/useGoBackConfirmation';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { saysYes } from '@/core/writes/useConfirmedWrite';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Heading3 } from '@/ui/kit/Heading';
import { Inline } from '@/ui/kit/Inline';
import { LargeActionCard } from '@/ui/kit/LargeActionCard';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { LineItemSheet } from './LineItemSheet';
import type { OpenLine, PricedForm } from './pricedForm';

type Lines = Pick<PricedForm, 'lineItems' | 'openLine'>;
type Props = Lines & {
  onChange(patch: Partial<Lines>): void;
  isTaxEnabled: boolean;
  /** Of a new line. */
  defaultTaxPercentage: number;
};

/** What is charged for, line by line; each opens in a sheet of its own. */
export function LineItemsInputGroup({
  lineItems,
  openLine,
  onChange,
  isTaxEnabled,
  defaultTaxPercentage,
}: Props) {
  const getItem = (at: number): LineItemInput =>
    lineItems[at] ?? {
      description: '',
      amount: 0,
      quantity: 1,
      taxPercentage: defaultTaxPercentage,
    };
  const open = (at: number) => onChange({ openLine: { at, item: getItem(at) } });
  const close = (changed = lineItems) => onChange({ lineItems: changed, openLine: undefined });

  const [leave] = useAsyncAction(async ({ at, item }: OpenLine) => {
    if (equal(item, getItem(at)) || (await saysYes(leavingQuestion))) close();
  });

  return (
    <View>
      <Heading3 style={styles.heading}>Items</Heading3>
      <Stack dividers>
        {lineItems.map((item, index) => (
          <LineItem key={item.id ?? index} item={item} onPress={() => open(index)} />
        ))}
        <ActionCard
          label="Add Item"
          icon="plus"
          color="action"
          onPress={() => open(lineItems.length)}
          testID="add-item-button"
        />
      </Stack>
      {openLine && (
        <LineItemSheet
          item={openLine.item}
          isNew={openLine.at === lineItems.length}
          isTaxEnabled={isTaxEnabled}
          onChange={(item) => onChange({ openLine: { ...openLine, item } })}
          onSave={() => close(Object.assign([...lineItems], { [openLine.at]: openLine.item }))}
          onDelete={() => close(lineItems.filter((_, index) => index !== openLine.at))}
          onClose={() => leave(openLine)}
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
