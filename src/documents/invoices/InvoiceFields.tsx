import { DecimalInput } from '@/ui/kit/DecimalInput';
import { moveInvoice } from '../priced/dueDate';
import { DueDateInput } from '../priced/DueDateInput';
import { PricedFields, type PricedFieldsProps } from '../priced/PricedFields';
import type { InvoiceData } from './invoiceForm';

/** An invoice's own: how much of it is paid, and by when the rest is due. */
export const InvoiceFields = (props: PricedFieldsProps<InvoiceData>) => {
  const { form, onChange } = props;
  return (
    <PricedFields
      {...props}
      word="invoice"
      number={{
        value: form.invoiceNumber,
        onChange: (invoiceNumber) => onChange({ invoiceNumber }),
      }}
      date={{ value: form.invoicedAt, onChange: (date) => onChange(moveInvoice(form, date)) }}
      payment={{
        made: form.paymentToDate,
        field: (
          <DecimalInput
            label="Payment to Date"
            icon="pencil"
            bold
            value={form.paymentToDate}
            onValueChange={(paymentToDate) => onChange({ paymentToDate })}
            testID="payment-to-date-input"
          />
        ),
      }}
    >
      <DueDateInput
        invoicedAt={form.invoicedAt}
        dueDate={form.dueDate}
        onChange={(dueDate) => onChange({ dueDate })}
      />
    </PricedFields>
  );
};
