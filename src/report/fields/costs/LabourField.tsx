import { ParseQueryError } from '@/api/queryResults';
import { RetryStrip } from '@/ui/frame/RetryStrip';
import { Field } from '@/ui/kit/Field';
import { getCosts, toMoneyText } from '../../costs/costs';
import { findLabourProblems, type LabourItem } from '../../costs/items';
import { isFixedRate } from '../../costs/rateCard';
import { useFormRates, useRateCard } from '../../costs/useRateCard';
import type { FieldProps } from '../fieldProps';
import type { FieldRules } from '../form';
import { useRows } from '../useRows';
import type { CostLook } from './CostItem';
import { CostItems, StaticCostItem } from './CostItems';

const look: CostLook = {
  label: 'Labour',
  namePlaceholder: 'Enter a description',
  amount: 'hours',
  amountPlaceholder: '0.0',
  maxLength: 10,
  unit: 'H',
};

/** By the hour there has to be labour. */
const byTheHour: FieldRules = {};
/** Until the rate is known, nobody can say whether there has to be. */
const unknownRate: FieldRules = {
  check: (_, { labour, rateType }) =>
    (labour as LabourItem[] | undefined)?.length || rateType === 'phone_fix'
      ? undefined
      : "The job's rates haven't loaded yet",
};

const toText = (pounds?: number) => toMoneyText(pounds, 'sectioned');

/** What was done and how long it took. At a fixed price there is nothing to add. */
export function LabourField({ form, field, options }: FieldProps) {
  const card = useFormRates(form, options);
  const { error, refetch } = useRateCard(options!.job!.id);
  const isFixed = card && isFixedRate(card.rate);
  // A job may have no rates at all: then there is nothing to wait for.
  const isDecided = card || ParseQueryError.isParseQueryError(error);
  const isRequired = field.validationRules?.includes('required');
  const items = useRows<LabourItem>(
    form,
    field.name,
    (item) => findLabourProblems(item, field.config?.max),
    isFixed ? undefined : isDecided || !isRequired ? byTheHour : unknownRate,
  );
  return (
    <Field
      title={field.title}
      subtitle={field.subtitle ?? undefined}
      value={toText(card && getCosts({ labour: items.rows }, card, 'sectioned').totalLabourCost)}
    >
      {isFixed && <StaticCostItem name="Fixed rate" value={toText(card.rate.amount)} />}
      <CostItems
        form={form}
        field={field}
        items={items}
        look={look}
        addLabel={card && !isFixed ? 'Add a labour item' : undefined}
      />
      {!card && error && (
        <RetryStrip message="Failed to load the job's rates" error={error} retry={refetch} />
      )}
    </Field>
  );
}
