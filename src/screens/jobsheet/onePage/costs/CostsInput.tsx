import { StyleSheet, View } from 'react-native';
import {
  getCosts,
  toHoursText,
  toMarkupTitle,
  toMoneyText,
  toRateText,
} from '@/report/costs/costs';
import type { LabourItem, PartItem } from '@/report/costs/items';
import { isFixedRate, type RateCard } from '@/report/costs/rateCard';
import type { Form } from '@/report/fields/form';
import { useFormState } from '@/report/fields/useForm';
import type { SectionDefinition } from '@/report/sheet/definition';
import { isFieldRequired } from '@/report/sheet/onePageSection';
import { DividerComponent } from '@/ui/kit/dividers';
import { Heading3 } from '@/ui/kit/Heading';
import { P, Strong } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { CostList, LockedCard } from './CostList';

type Props = { form: Form; section: SectionDefinition; rates?: RateCard };

/** What the job costs: labour and parts, at the job's rates. */
export function CostsInput({ form, section, rates }: Props) {
  const values = useFormState(form, (state) => state.values);
  const { labour, parts } = values as { labour?: LabourItem[]; parts?: PartItem[] };
  const costs = rates && getCosts({ labour, parts }, rates, 'onePage');
  const toText = (pounds?: number) => toMoneyText(pounds, 'onePage');
  const [labourField, partsField] = (['labour', 'parts'] as const).map((kind) =>
    section.fields?.find(({ type }) => type === kind),
  );
  // A fixed price needs no labour, unless the sheet can't be submitted without.
  const isLabourAsked =
    !rates || !isFixedRate(rates.rate) || (labourField && isFieldRequired(labourField, section));

  return (
    <View style={styles.content}>
      {rates && <LabourRate rates={rates} />}
      {labourField && (
        <CostList
          form={form}
          kind="labour"
          total={toText(costs?.totalLabourCost)}
          toText={(item) => toHoursText(item, rates)}
          canAdd={isLabourAsked}
        />
      )}
      {partsField && (
        <CostList
          form={form}
          kind="parts"
          total={toText(costs?.totalPartsCost)}
          toText={({ cost }) => `£${cost ?? 0}`}
        >
          <LockedCard title={toMarkupTitle(rates)} text={toText(costs?.partsMarkupValue)} />
        </CostList>
      )}
      <View style={styles.summary}>
        <Heading3 bold>Summary</Heading3>
        <Total title="Net Amount" text={toText(costs?.totalNetCost)} />
        <Total title="Vat Amount" text={toText(costs?.vatValue)} />
        <DividerComponent />
        <Total title="Invoice Gross" text={toText(costs?.totalGrossCost)} isBold />
      </View>
    </View>
  );
}

function LabourRate({ rates }: { rates: RateCard }) {
  const { rate } = rates;
  if (isFixedRate(rate))
    return <LockedCard title="Fixed rate" text={toMoneyText(rate.amount, 'onePage')} />;
  return rate.amount !== 0 && <LockedCard title="Labour rate" text={toRateText(rates)} />;
}

const Total = ({ title, text, isBold }: { title: string; text: string; isBold?: boolean }) => (
  <View style={styles.total}>
    <P>{title}</P>
    <P>{isBold ? <Strong>{text}</Strong> : text}</P>
  </View>
);

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  content: { paddingBottom: space[6] },
  summary: {
    rowGap: space[3],
    marginTop: space[6],
    padding: space[4],
    backgroundColor: colors.background.white,
  },
  total: { flexDirection: 'row', justifyContent: 'space-between', columnGap: space[3] },
});
