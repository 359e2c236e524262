import { StyleSheet, View } from 'react-native';
import { Heading3 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { getCosts, toMoneyText } from '../../costs/costs';
import type { LabourLine, PartLine } from '../../costs/lines';
import type { FieldProps } from '../fieldProps';
import { useFormState } from '../useForm';
import { useFormRates } from './useFormRates';

/** What the partner will pay for the costs on the form. */
export function InvoiceTotalsField({ form, options }: FieldProps) {
  const card = useFormRates(form, options);
  const labour = useFormState(form, ({ values }) => values.labour as LabourLine[] | undefined);
  const parts = useFormState(form, ({ values }) => values.parts as PartLine[] | undefined);
  const costs = card && getCosts({ labour, parts }, card);
  return (
    <View style={styles.totals}>
      <View style={styles.line}>
        <P>Net amount</P>
        <P>{toMoneyText(costs?.totalNetCost)}</P>
      </View>
      <View style={styles.line}>
        <P>VAT amount</P>
        <P>{toMoneyText(costs?.vatValue)}</P>
      </View>
      <View style={styles.line}>
        <Heading3>Invoice gross</Heading3>
        <Heading3>{toMoneyText(costs?.totalGrossCost)}</Heading3>
      </View>
    </View>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  totals: { paddingHorizontal: space[4], paddingVertical: space[3], rowGap: space[2] },
  line: { flexDirection: 'row', justifyContent: 'space-between', columnGap: space[2] },
});
