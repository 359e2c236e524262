import { useCallback, useMemo, useState } from 'react';
import type { InvoiceCardInvoiceFragment } from '@/api/types';
import type { PagedList } from '@/core/lists/usePagedList';
import { toggle, useSelection } from '@/core/lists/useSelection';
import type { InvoiceCategory } from '@/documents/invoices/invoiceCategories';
import { DayHeading, SelectableInvoice } from './InvoiceRows';
import { toInvoiceRows, toInvoicesByDay, type InvoiceRow } from './invoicesByDay';

type Options = { category: InvoiceCategory; isSelecting?: boolean; isByDay?: boolean };

const none: ReadonlySet<string> = new Set();

/** Invoices as a list screen shows them: one below the other or by day, to be ticked or not. */
export function useInvoicesView(
  invoices: PagedList<InvoiceCardInvoiceFragment>,
  { category, isSelecting = false, isByDay = category === 'Paid' }: Options,
) {
  const { data, hasMore } = invoices;
  const [folded, setFolded] = useState(none);
  const fold = useCallback((day: string) => setFolded((last) => toggle(last, [day])), []);
  const rows = useMemo(
    // What can be ticked is in view.
    () =>
      data &&
      (isByDay
        ? toInvoicesByDay(data, { folded: isSelecting ? none : folded, hasMore })
        : toInvoiceRows(data)),
    [data, hasMore, isByDay, isSelecting, folded],
  );
  const selection = useSelection(data?.map(({ id }) => id));

  const renderItem = (row: InvoiceRow) => {
    const selecting = (...ids: string[]) => ({
      isSelecting,
      isSelected: selection.isSelected(...ids),
      toggle: selection.toggle,
    });
    return row.day ? (
      <DayHeading
        day={row.day}
        isFolded={folded.has(row.id)}
        fold={fold}
        {...selecting(...row.day.invoiceIds)}
      />
    ) : (
      <SelectableInvoice
        invoice={row.invoice}
        category={category}
        isByDay={isByDay}
        {...selecting(row.id)}
      />
    );
  };
  return { selection, list: { ...invoices, data: rows }, renderItem };
}
