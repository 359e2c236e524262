import { useState } from 'react';
import { convertNumberTo2DPString } from '@/core/money';
import { ask } from '@/device/ask';
import { PageSheet } from '@/ui/frame/PageSheet';
import { ActionCard } from '@/ui/kit/ActionCard';
import { ChoiceDropdown } from '@/ui/kit/ChoiceDropdown';
import { DecimalInput } from '@/ui/kit/DecimalInput';
import { Inline } from '@/ui/kit/Inline';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';

type Discount = { discountType?: string | null; discountAmount?: number | null };
type Props = Discount & { onChange(discount: Required<Discount>): void };

const discountTypes = [
  { label: 'Fixed (£)', value: 'fixed' },
  { label: 'Percent (%)', value: 'percent' },
];

/** What the customer gets off the whole. */
export function DiscountInput({ onChange, ...discount }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const { discountType, discountAmount } = discount;
  const amount = discountAmount ?? 0;
  const value = discountType === 'fixed' ? `£${convertNumberTo2DPString(amount)}` : `${amount}%`;

  return (
    <>
      <ActionCard
        label={
          discountType ? (
            <Inline spreadItems>
              <P>Discount</P>
              <P weight="700">{value}</P>
            </Inline>
          ) : (
            'Add Discount'
          )
        }
        icon={discountType ? 'arrowRight' : 'plus'}
        color={discountType ? undefined : 'action'}
        onPress={() => setIsOpen(true)}
        testID="discount-button"
      />
      {isOpen && (
        <DiscountModal
          {...discount}
          onChange={(changed) => {
            onChange(changed);
            setIsOpen(false);
          }}
          onClose={() => setIsOpen(false)}
        />
      )}
    </>
  );
}

function DiscountModal({ onChange, onClose, ...known }: Props & { onClose(): void }) {
  const [type, setType] = useState(known.discountType || undefined);
  const [amount, setAmount] = useState(known.discountAmount ?? 0);
  const isFixed = type === 'fixed';

  const save = () => {
    if (amount) onChange({ discountType: type!, discountAmount: amount });
    else void ask(`Please add ${isFixed ? 'amount' : 'percentage'} before saving`);
  };
  return (
    <PageSheet
      title="Discount"
      onClose={onClose}
      action={type ? { title: known.discountType ? 'Update' : 'Add', onPress: save } : undefined}
      testID="discount-modal"
    >
      <Stack dividers>
        <ChoiceDropdown label="Type" options={discountTypes} value={type} onValueChange={setType} />
        {type && (
          <DecimalInput
            key={type}
            label={isFixed ? 'Amount' : 'Discount (%)'}
            placeholder={isFixed ? undefined : '0'}
            bold={isFixed}
            value={amount}
            onValueChange={setAmount}
            testID="discount-input"
          />
        )}
        {known.discountType && (
          <ActionCard
            label="Delete Discount"
            icon="trash"
            color="error"
            onPress={() => onChange({ discountType: null, discountAmount: null })}
            testID="delete-discount-button"
          />
        )}
      </Stack>
    </PageSheet>
  );
}
