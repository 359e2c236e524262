import { StyleSheet } from 'react-native';
import { commaSeparatedCurrency, roundNumberTo2DP } from '@/core/money';
import { Inline } from '@/ui/kit/Inline';
import { P, Strong } from '@/ui/kit/P';
import { theme } from '@/ui/theme';

type Props = {
  category: string;
  /** Nothing while it isn't known. */
  amount?: number | null;
  /** Without it, the amount is a number of documents. */
  showCurrencySign?: boolean;
};

/** What the documents under a chip come to. */
export const CategorySummary = ({ category, amount, showCurrencySign = true }: Props) => (
  <Inline spreadItems align="center" style={styles.bar}>
    <P testID="invoice-category-summary">Total {category}</P>
    <P testID="invoice-category-summary-amount">
      <Strong>
        {showCurrencySign && '£'}
        {typeof amount === 'number' && commaSeparatedCurrency(roundNumberTo2DP(amount))}
      </Strong>
    </P>
  </Inline>
);

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  bar: {
    marginVertical: space[2],
    marginHorizontal: space[3],
    padding: space[3],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.white,
  },
});
