import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import { addDays, differenceInCalendarDays, parseISO } from '@/core/time/dates';
import { Heading3 } from '@/ui/kit/Heading';
import { Input } from '@/ui/kit/Input';
import { theme } from '@/ui/theme';
import { CustomerInputGroup } from '../editor/CustomerInputGroup';
import { DateInput } from '../editor/DateInput';
import { LinkedJobInputGroup } from '../editor/LinkedJobInputGroup';
import { AdditionalCommentInput } from './AdditionalComment';
import { DiscountInput } from './DiscountInput';
import { LineItemsInputGroup } from './LineItemsInputGroup';
import type { PricedForm } from './pricedForm';
import { TotalInvoiceCost } from './TotalInvoiceCost';

export type PricedFieldsProps<Form extends PricedForm> = {
  form: Form;
  onChange(patch: Partial<Form>): void;
  isTaxEnabled: boolean;
  taxPercentage: number;
  hasAddresses: boolean;
};

type Props = PricedFieldsProps<PricedForm> & {
  word: 'invoice' | 'quote';
  number: { value?: string; onChange(typed: string): void };
  date: { value: string; onChange(moment: string): void };
  /** What has been paid; quotes aren't. */
  payment?: { made: number; field: ReactNode };
  /** Below the totals. */
  children?: ReactNode;
};

/** Everything that is written on a paper with a price, from its number to a word for the customer. */
export function PricedFields({
  form,
  onChange,
  isTaxEnabled,
  taxPercentage,
  hasAddresses,
  word,
  number,
  date,
  payment,
  children,
}: Props) {
  const canLinkJob = useFlag('linkJobToFile');
  const canDiscount = useFlag('allowDiscounts');
  const canComment = useFlag('addInvoiceAdditionalCommentField');
  const { lineItems, discountType, discountAmount } = form;
  const name = word === 'quote' ? 'Quote' : 'Invoice';

  return (
    <View style={styles.form}>
      <View style={styles.group}>
        <Input
          label={`${name} #`}
          icon="pencil"
          bold
          autoCapitalize="characters"
          value={number.value}
          onValueChange={(typed) => number.onChange(typed.toUpperCase())}
        />
        {!!date.value && (
          <DateInput
            title={`Date of ${name}`}
            value={date.value}
            onChange={(day) => {
              // The time stays: it tells one paper from another of that day.
              const written = parseISO(date.value);
              const days = differenceInCalendarDays(day, written);
              date.onChange(addDays(written, days).toISOString());
            }}
            testID="date-input-button"
          />
        )}
        <CustomerInputGroup
          form={form}
          onChange={onChange}
          hasAddresses={hasAddresses}
          picker={{ showAddressModal: false }}
        />
      </View>
      {canLinkJob && (
        <View>
          <Heading3 style={styles.heading}>Linked Job</Heading3>
          <LinkedJobInputGroup form={form} />
        </View>
      )}
      <LineItemsInputGroup
        lineItems={lineItems}
        openLine={form.openLine}
        onChange={onChange}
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
        {payment?.field}
        <TotalInvoiceCost
          lineItems={lineItems}
          isTaxEnabled={isTaxEnabled}
          hasDiscount={Boolean(discountType)}
          discountType={discountType}
          discountAmount={discountAmount}
          paymentToDate={payment?.made}
          isQuote={!payment}
        />
      </View>
      <View style={styles.group}>
        {children}
        {canComment && (
          <AdditionalCommentInput
            word={word}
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
