import { StyleSheet, View } from 'react-native';
import { Heading3 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { getCosts, toMoneyText } from '../../costs/costs';
import type { LabourItem, PartItem } from '../../costs/items';
import { useFormRates } from '../../costs/useRateCard';
import type { FieldProps } from '../fieldProps';
import { useFormState } from '../useForm';

/** What the partner will pay for the costs on the form. */
export function InvoiceTotalsField({ form, options }: FieldProps) {
  const card = useFormRates(form, options);
  const labour = useFormState(form, ({ values }) => values.labour as LabourItem[] | undefined);
  const parts = useFormState(form, ({ values }) => values.parts as PartItem[] | undefined);
  const costs = card && getCosts({ labour, parts }, card, 'sectioned');
  return (
    <View style={styles.totals}>
      <View style={styles.row}>
        <P>Net amount</P>
        <P>{toMoneyText(costs?.totalNetCost, 'sectioned')}</P>
      </View>
      <View style={styles.row}>
        <P>VAT amount</P>
        <P>{toMoneyText(costs?.vatValue, 'sectioned')}</P>
      </View>
      <View style={styles.row}>
        <Heading3>Invoice gross</Heading3>
        <Heading3>{toMoneyText(costs?.totalGrossCost, 'sectioned')}</Heading3>
      </View>
    </View>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  totals: { paddingHorizontal: space[4], paddingVertical: space[3], rowGap: space[2] },
  row: { flexDirection: 'row', justifyContent: 'space-between', columnGap: space[2] },
});
