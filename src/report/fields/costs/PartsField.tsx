import { useMemo } from 'react';
import { Field } from '@/ui/kit/Field';
import { getCosts, toMarkupTitle, toMoneyText } from '../../costs/costs';
import { findPartProblems, type PartItem } from '../../costs/items';
import { useFormRates } from '../../costs/useRateCard';
import type { FieldProps } from '../fieldProps';
import type { Form } from '../form';
import { useFormState } from '../useForm';
import { useRows } from '../useRows';
import type { CostLook } from './CostItem';
import { CostItems, StaticCostItem } from './CostItems';

const isFixedByPhone = (form: Form) => form.getValue('rateType') === 'phone_fix';

/** What was built in. Help by phone takes no parts: those on the form stay there, out of sight. */
export function PartsField({ form, field, options }: FieldProps) {
  const card = useFormRates(form, options);
  const items = useRows<PartItem>(form, field.name, (item) =>
    isFixedByPhone(form) ? {} : findPartProblems(item),
  );
  const isHidden = useFormState(form, () => isFixedByPhone(form));
  const look = useMemo(() => toLook(field.config?.parts), [field]);
  if (isHidden) return null;

  const costs = card && getCosts({ parts: items.rows }, card, 'sectioned');
  return (
    <Field
      title={field.title}
      subtitle={field.subtitle ?? undefined}
      value={toMoneyText(costs?.totalPartsCost, 'sectioned')}
    >
      <StaticCostItem
        name={toMarkupTitle(card)}
        value={toMoneyText(costs?.partsMarkupValue ?? 0, 'sectioned')}
        costIsLocked
      />
      <CostItems form={form} field={field} items={items} look={look} addLabel="Add a part" />
    </Field>
  );
}

const toLook = (parts: readonly string[] = []): CostLook => ({
  label: 'Part',
  namePlaceholder: 'Enter the part name',
  amount: 'cost',
  amountPlaceholder: '£0.00',
  maxLength: 15,
  sign: '£',
  suggest: (typed) =>
    parts.filter((name) => name.toLowerCase().includes(typed.trim().toLowerCase())),
});
