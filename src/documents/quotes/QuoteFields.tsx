import { PricedFields, type PricedFieldsProps } from '../priced/PricedFields';
import type { QuoteData } from './quotes';

export const QuoteFields = (props: PricedFieldsProps<QuoteData>) => (
  <PricedFields
    {...props}
    word="quote"
    number={{
      value: props.form.quoteNumber,
      onChange: (quoteNumber) => props.onChange({ quoteNumber }),
    }}
    date={{
      value: props.form.quotedAt,
      onChange: (quotedAt) => props.onChange({ quotedAt }),
    }}
  />
);
