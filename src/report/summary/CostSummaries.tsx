import { StyleSheet, View } from 'react-native';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import type { MessageColorKey } from '@/ui/theme';
import { theme } from '@/ui/theme';
import { getCosts, toMarkupTitle, toMoneyText } from '../costs/costs';
import type { LabourItem, PartItem } from '../costs/items';
import { isFixedRate } from '../costs/rateCard';
import { useSheetRates } from '../costs/useRateCard';
import type { SheetOwner } from '../fields/fieldProps';
import type { FieldDefinition } from '../sheet/definition';
import type { Values } from '../sheet/report';

const toText = (pounds?: number) => toMoneyText(pounds, 'sectioned');

type FieldSummaryProps = { field: FieldDefinition; values: Values; job: SheetOwner };

export function LabourFieldSummary({ field, values, job }: FieldSummaryProps) {
  const card = useSheetRates(job);
  const labour = (values[field.name] ?? []) as LabourItem[];
  return (
    <Stack spaceBetween={2}>
      <CostSummaryItem
        name={field.title}
        value={toText(card && getCosts({ labour }, card, 'sectioned').totalLabourCost)}
        color="black"
      />
      {card && isFixedRate(card.rate) && (
        <CostSummaryItem name="Fixed rate" value={toText(card.rate.amount)} />
      )}
      {labour.map(({ name, hours }, at) => (
        <CostSummaryItem key={at} name={name ?? ''} value={`${hours ?? 0}h`} />
      ))}
    </Stack>
  );
}

export function PartsFieldSummary({ field, values, job }: FieldSummaryProps) {
  const card = useSheetRates(job);
  const parts = (values[field.name] ?? []) as PartItem[];
  const costs = card && getCosts({ parts }, card, 'sectioned');
  return (
    <Stack spaceBetween={2}>
      <CostSummaryItem name={field.title} value={toText(costs?.totalPartsCost)} color="black" />
      {parts.map(({ name, cost }, at) => (
        <CostSummaryItem key={at} name={name ?? ''} value={toText(Number(cost ?? 0))} />
      ))}
      {parts.length > 0 && (
        <CostSummaryItem name={toMarkupTitle(card)} value={toText(costs?.partsMarkupValue)} />
      )}
    </Stack>
  );
}

/** What the partner will pay. */
export function InvoiceGrossSummary({ values, job }: Omit<FieldSummaryProps, 'field'>) {
  const card = useSheetRates(job);
  const costs = card && getCosts(values, card, 'sectioned');
  return (
    <Stack spaceBetween={2}>
      <CostSummaryItem name="VAT amount" value={toText(costs?.vatValue)} />
      <CostSummaryItem name="Invoice gross" value={toText(costs?.totalGrossCost)} color="black" />
    </Stack>
  );
}

type ItemProps = { name: string; value: string; color?: MessageColorKey };

const CostSummaryItem = ({ name, value, color = 'dark' }: ItemProps) => (
  <View style={styles.item}>
    <P color={color} flex="flexibile">
      {name}
    </P>
    <P color={color}>{value}</P>
  </View>
);

const { space } = theme.tokens;
const styles = StyleSheet.create({
  item: { flexDirection: 'row', justifyContent: 'space-between', columnGap: space[3] },
});
