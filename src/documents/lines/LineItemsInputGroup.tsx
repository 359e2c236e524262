import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LineItemInput } from '@/api/types';
import { fullyFormatAsMoney } from '@/core/money';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Heading3 } from '@/ui/kit/Heading';
import { Inline } from '@/ui/kit/Inline';
import { LargeActionCard } from '@/ui/kit/LargeActionCard';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { LineItemSheet } from './LineItemSheet';

type Props = {
  lineItems: LineItemInput[];
  onChange(lineItems: LineItemInput[]): void;
  isTaxEnabled: boolean;
  /** Of a new line. */
  defaultTaxPercentage: number;
};

/** What is charged for, line by line; each opens in a sheet of its own. */
export function LineItemsInputGroup({
  lineItems,
  onChange,
  isTaxEnabled,
  defaultTaxPercentage,
}: Props) {
  /** The place of the line whose sheet is open; the one after the last is a new line. */
  const [edited, setEdited] = useState<number>();
  const known = edited === undefined ? undefined : lineItems[edited];
  const close = () => setEdited(undefined);

  return (
    <View>
      <Heading3 style={styles.heading}>Items</Heading3>
      <Stack dividers>
        {lineItems.map((item, index) => (
          <LineItem key={item.id ?? index} item={item} onPress={() => setEdited(index)} />
        ))}
        <ActionCard
          label="Add Item"
          icon="plus"
          color="action"
          onPress={() => setEdited(lineItems.length)}
          testID="add-item-button"
        />
      </Stack>
      {edited !== undefined && (
        <LineItemSheet
          item={known}
          defaultTaxPercentage={defaultTaxPercentage}
          isTaxEnabled={isTaxEnabled}
          onSave={(item) => {
            onChange(
              known
                ? lineItems.map((line, index) => (index === edited ? item : line))
                : [...lineItems, item],
            );
            close();
          }}
          onDelete={() => {
            onChange(lineItems.filter((_, index) => index !== edited));
            close();
          }}
          onClose={close}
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
