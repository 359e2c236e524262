import { StyleSheet, View } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import { DecimalInput } from '@/ui/kit/DecimalInput';
import { Heading3 } from '@/ui/kit/Heading';
import { Input } from '@/ui/kit/Input';
import { theme } from '@/ui/theme';
import { AdditionalCommentInput } from '../editor/AdditionalCommentInput';
import { CustomerSection } from '../editor/CustomerSection';
import { DocumentDateInput } from '../editor/DocumentDateInput';
import { LinkedJobSection } from '../editor/LinkedJobSection';
import { DiscountInput } from '../lines/DiscountInput';
import { moveInvoice } from '../lines/dueDate';
import { DueDateInput } from '../lines/DueDateInput';
import { LineItemsInputGroup } from '../lines/LineItemsInputGroup';
import { TotalInvoiceCost } from '../lines/TotalInvoiceCost';
import type { InvoiceData } from './invoiceForm';

type Props = {
  form: InvoiceData;
  onChange(patch: Partial<InvoiceData>): void;
  isTaxEnabled: boolean;
  taxPercentage: number;
  hasAddresses: boolean;
};

/** Everything that is written on an invoice, from its number to a word for the customer. */
export function InvoiceFields({
  form,
  onChange,
  isTaxEnabled,
  taxPercentage,
  hasAddresses,
}: Props) {
  const canLinkJob = useFlag('linkJobToFile');
  const canDiscount = useFlag('allowDiscounts');
  const canComment = useFlag('addInvoiceAdditionalCommentField');
  const { lineItems, paymentToDate, discountType, discountAmount } = form;

  return (
    <View style={styles.form}>
      <View style={styles.group}>
        <Input
          label="Invoice #"
          icon="pencil"
          bold
          autoCapitalize="characters"
          value={form.invoiceNumber}
          onValueChange={(typed) => onChange({ invoiceNumber: typed.toUpperCase() })}
        />
        <DocumentDateInput
          title="Date of Invoice"
          value={form.invoicedAt}
          onChange={(date) => onChange(moveInvoice(form, date))}
        />
        <CustomerSection
          form={form}
          onChange={onChange}
          hasAddresses={hasAddresses}
          picker={{ showAddressModal: false }}
        />
      </View>
      {canLinkJob && (
        <View>
          <Heading3 style={styles.heading}>Linked Job</Heading3>
          <LinkedJobSection form={form} />
        </View>
      )}
      <LineItemsInputGroup
        lineItems={lineItems}
        onChange={(changed) => onChange({ lineItems: changed })}
        isTaxEnabled={isTaxEnabled}
        defaultTaxPercentage={taxPercentage}
      />
      <View style={styles.group}>
        {canDiscount && (
          <DiscountInput
            discountType={discountType}
            discountAmount={discountAmount}
            onChange={onChange}
          />
        )}
        <DecimalInput
          label="Payment to Date"
          icon="pencil"
          bold
          value={paymentToDate}
          onValueChange={(paid) => onChange({ paymentToDate: paid })}
          testID="payment-to-date-input"
        />
        <TotalInvoiceCost
          lineItems={lineItems}
          isTaxEnabled={isTaxEnabled}
          hasDiscount={Boolean(discountType)}
          discountType={discountType}
          discountAmount={discountAmount}
          paymentToDate={paymentToDate}
        />
      </View>
      <View style={styles.group}>
        <DueDateInput
          invoicedAt={form.invoicedAt}
          dueDate={form.dueDate}
          onChange={(dueDate) => onChange({ dueDate })}
        />
        {canComment && (
          <AdditionalCommentInput
            word="invoice"
            value={form.additionalComment}
            onChange={(additionalComment) => onChange({ additionalComment })}
          />
        )}
      </View>
    </View>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  form: { gap: space[4], marginBottom: space[4] },
  group: { gap: 1 },
  heading: { marginHorizontal: space[4], marginBottom: space[2] },
});
