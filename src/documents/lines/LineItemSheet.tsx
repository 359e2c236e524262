import { useState } from 'react';
import type { LineItemInput } from '@/api/types';
import { convertNumberTo2DPString, stringIsInteger } from '@/core/money';
import { ask } from '@/device/ask';
import { PageSheet } from '@/ui/frame/PageSheet';
import { ActionCard } from '@/ui/kit/ActionCard';
import { DecimalInput } from '@/ui/kit/DecimalInput';
import { Input } from '@/ui/kit/Input';
import { Stack } from '@/ui/kit/Stack';
import { AmountRow, AmountRows } from './AmountRows';
import { calculateTotals } from './lineItems';

type Props = {
  /** The line that is edited; without it the sheet makes a new one. */
  item?: LineItemInput;
  defaultTaxPercentage: number;
  isTaxEnabled: boolean;
  onSave(item: LineItemInput): void;
  onDelete(): void;
  onClose(): void;
};

/** One line of an invoice or quote. Nothing changes until it is added or updated. */
export function LineItemSheet({
  item,
  defaultTaxPercentage,
  isTaxEnabled,
  onSave,
  onDelete,
  onClose,
}: Props) {
  const [line, setLine] = useState<LineItemInput>(
    item ?? { description: '', amount: 0, quantity: 1, taxPercentage: defaultTaxPercentage },
  );
  const change = (patch: Partial<LineItemInput>) => setLine((now) => ({ ...now, ...patch }));

  const save = () => {
    if (line.description) onSave(line);
    else void ask('Line Item must have a description');
  };
  const remove = async () => {
    const answer = await ask('Delete Item', 'Are you sure you want to delete this line item?', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Delete', style: 'destructive' },
    ]);
    if (answer === 1) onDelete();
  };

  return (
    <PageSheet
      title="Line Item"
      onClose={onClose}
      action={{ title: item ? 'Update' : 'Add', onPress: save }}
      testID={item ? 'edit-item-modal' : 'add-item-modal'}
    >
      <Stack dividers>
        <Input
          label="Description"
          mandatory
          multiline
          maxLength={1000}
          showCharsLeft
          returnKeyCloseKeyboard
          value={line.description}
          onValueChange={(description) => change({ description })}
        />
        <DecimalInput
          label="Price"
          bold
          value={line.amount}
          onValueChange={(amount) => change({ amount })}
          testID="price-input"
        />
        <Input
          label="Quantity"
          type="number-pad"
          // The gateway counts no further than two thousand million.
          maxLength={9}
          returnKeyCloseKeyboard={!item}
          value={String(line.quantity)}
          onValueChange={(typed) => {
            if (typed === '' || stringIsInteger(typed)) change({ quantity: Number(typed) });
          }}
        />
        {isTaxEnabled && (
          <DecimalInput
            label="VAT (%)"
            placeholder="0"
            value={line.taxPercentage ?? undefined}
            onValueChange={(taxPercentage) => change({ taxPercentage })}
            testID="vat-input"
          />
        )}
      </Stack>
      <LineTotal line={line} isTaxEnabled={isTaxEnabled} />
      {item && (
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

function LineTotal({ line, isTaxEnabled }: { line: LineItemInput; isTaxEnabled: boolean }) {
  const { subTotal, vat, total } = calculateTotals(line, isTaxEnabled);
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
