import { useState } from 'react';
import type { LineItemInput } from '@/api/types';
import { convertNumberTo2DPString } from '@/core/money';
import { saysYes } from '@/core/writes/saysYes';
import { ask } from '@/device/ask';
import { PageSheet } from '@/ui/frame/PageSheet';
import { ActionCard } from '@/ui/kit/ActionCard';
import { DecimalInput } from '@/ui/kit/DecimalInput';
import { Input } from '@/ui/kit/Input';
import { Stack } from '@/ui/kit/Stack';
import { AmountRow, AmountRows } from './AmountRows';
import { calculateTotals, editQuantity } from './lineItems';

type Props = {
  item: LineItemInput;
  isNew: boolean;
  isTaxEnabled: boolean;
  onChange(item: LineItemInput): void;
  onSave(): void;
  onDelete(): void;
  onClose(): void;
};

/** One item of an invoice or quote. Nothing changes until it is added or updated. */
export function LineItemSheet({
  item,
  isNew,
  isTaxEnabled,
  onChange,
  onSave,
  onDelete,
  onClose,
}: Props) {
  const change = (patch: Partial<LineItemInput>) => onChange({ ...item, ...patch });
  const [quantity, setQuantity] = useState(String(item.quantity));

  const save = () => {
    if (item.description) onSave();
    else void ask('Line Item must have a description');
  };
  const remove = async () => {
    if (await saysYes(deletion)) onDelete();
  };

  return (
    <PageSheet
      title="Line Item"
      onClose={onClose}
      action={{ title: isNew ? 'Add' : 'Update', onPress: save }}
      testID={isNew ? 'add-item-modal' : 'edit-item-modal'}
    >
      <Stack dividers>
        <Input
          label="Description"
          mandatory
          multiline
          maxLength={1000}
          showCharsLeft
          returnKeyCloseKeyboard
          value={item.description}
          onValueChange={(description) => change({ description })}
        />
        <DecimalInput
          label="Price"
          bold
          value={item.amount}
          onValueChange={(amount) => change({ amount })}
          testID="price-input"
        />
        <Input
          label="Quantity"
          type="number-pad"
          // It begins with 1: who types 2 means 2, not 12.
          selectTextOnFocus
          // The gateway counts no further than two thousand million.
          maxLength={9}
          returnKeyCloseKeyboard={isNew}
          value={quantity}
          onValueChange={(typed) => {
            const edited = editQuantity(typed, quantity);
            setQuantity(edited);
            change({ quantity: parseInt(edited, 10) });
          }}
        />
        {isTaxEnabled && (
          <DecimalInput
            label="VAT (%)"
            placeholder="0"
            value={item.taxPercentage ?? undefined}
            onValueChange={(taxPercentage) => change({ taxPercentage })}
            testID="vat-input"
          />
        )}
      </Stack>
      <ItemTotal item={item} isTaxEnabled={isTaxEnabled} />
      {!isNew && (
        <ActionCard
          label="Delete Item"
          icon="trash"
          color="error"
          onPress={() => void remove()}
          testID="delete-item-button"
        />
      )}
    </PageSheet>
  );
}

function ItemTotal({ item, isTaxEnabled }: { item: LineItemInput; isTaxEnabled: boolean }) {
  const { subTotal, vat, total } = calculateTotals(item, isTaxEnabled);
  const show = (amount: number) => `£${convertNumberTo2DPString(amount)}`;
  return (
    <AmountRows>
      {isTaxEnabled && [
        <AmountRow key="sub" label="Sub Total" amount={show(subTotal)} testID="sub-total" />,
        <AmountRow key="vat" label="VAT" amount={show(vat)} testID="vat-total" />,
      ]}
      <AmountRow label="Line Total" amount={show(total)} testID="line-total" strong />
    </AmountRows>
  );
}

const deletion = {
  title: 'Delete Item',
  message: 'Are you sure you want to delete this line item?',
  no: 'Cancel',
  yes: 'Delete',
  isFinal: true,
};
