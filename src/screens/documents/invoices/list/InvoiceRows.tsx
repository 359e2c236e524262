import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { InvoiceCardInvoiceFragment } from '@/api/types';
import { fullyFormatAsMoney } from '@/core/money';
import { CATEGORY_COLORS } from '@/documents/categories';
import { getCategoryLabel, type InvoiceCategory } from '@/documents/invoices/invoiceCategories';
import { ListedInvoice } from '@/documents/invoices/ListedInvoice';
import { counted } from '@/ui/counted';
import { Inline } from '@/ui/kit/Inline';
import { NestedListContainer } from '@/ui/kit/NestedListContainer';
import { P } from '@/ui/kit/P';
import { Selectable } from '@/ui/kit/Selectable';
import { theme } from '@/ui/theme';
import type { InvoiceDay } from './invoicesByDay';

type Selecting = { isSelecting: boolean; isSelected: boolean; toggle(...ids: string[]): void };

type InvoiceProps = Selecting & {
  invoice: InvoiceCardInvoiceFragment;
  category: InvoiceCategory;
  /** The day above tells the date. */
  isByDay: boolean;
};

/** Draws itself anew only when its own invoice has changed. */
export const SelectableInvoice = memo(function SelectableInvoice({
  invoice,
  category,
  isByDay,
  isSelecting,
  isSelected,
  toggle,
}: InvoiceProps) {
  const name = [invoice.contact?.fullName, invoice.jobReferenceId].filter(Boolean).join(', ');
  return (
    <Selectable
      visible={isSelecting}
      selected={isSelected}
      onPress={() => toggle(invoice.id)}
      accessibilityLabel={`Select ${name || 'invoice'}`}
    >
      <ListedInvoice
        invoice={invoice}
        showInvoiceTotal={category !== 'Disputed'}
        showCompletedDate={!isByDay}
        statusInfo={{
          color: CATEGORY_COLORS[category.toLowerCase()],
          label: getCategoryLabel(category),
        }}
      />
    </Selectable>
  );
});

type DayProps = Selecting & { day: InvoiceDay; isFolded: boolean; fold(day: string): void };

/** Heads the invoices of a day: a press folds them away, or ticks them all once they are all there. */
export const DayHeading = ({
  day: { label, total, invoiceIds, isPartial },
  isFolded,
  fold,
  isSelecting,
  isSelected,
  toggle,
}: DayProps) => (
  <NestedListContainer
    isNewDesign
    useArrows
    isInitiallyCollapsed={isFolded}
    onToggleContent={() => fold(label)}
    isSelectable={isSelecting}
    isSelected={isSelected}
    onToggleSelection={isPartial ? undefined : () => toggle(...invoiceIds)}
    style={isSelecting && styles.inLine}
    title={
      <Inline align="center" spaceBetween={3} style={styles.title}>
        <P size={2} weight="500">
          {label}
        </P>
        <Inline align="center" spaceBetween={1}>
          <P size={2} weight="500">
            {fullyFormatAsMoney(total, '£')}
          </P>
          <P size={1}>{`/ ${counted(invoiceIds.length, 'invoice')}`}</P>
        </Inline>
      </Inline>
    }
  />
);

const styles = StyleSheet.create({
  // Its tick box stands above those of the cards.
  inLine: { marginLeft: -theme.tokens.space[2] },
  title: { flexShrink: 1, flexWrap: 'wrap' },
});
