import { useState } from 'react';
import { useFlag } from '@/core/flags/flags';
import { useKeptForm } from '@/core/forms/useKeptForm';
import { doAnyLineItemsHaveTax } from '@/core/money';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { DocumentEditor, toKeptKey } from '@/documents/editor/DocumentEditor';
import { useKeptDraft } from '@/documents/editor/useKeptDraft';
import { InvoiceFields } from '@/documents/invoices/InvoiceFields';
import type { InvoiceData, StoredInvoice } from '@/documents/invoices/invoiceForm';
import { invoices } from '@/documents/invoices/invoices';
import { useTradespersonTaxDetails } from '@/documents/lines/useTradespersonTaxDetails';
import { useDocument } from '@/documents/useDocument';
import { Screen } from '@/ui/frame/Screen';

const frame = { title: 'Edit Invoice', testID: 'edit-private-invoice-screen' };

export function EditPrivateInvoiceScreen() {
  const { invoiceId } = useRouteParams('EditPrivateInvoice');
  const invoice = useDocument(invoices, invoiceId);
  const kept = useKeptForm<InvoiceData>(toKeptKey(invoices, invoiceId));

  if (!invoice.data || !kept)
    return (
      <Screen
        {...frame}
        back
        query={{ ...invoice, data: undefined }}
        failure="Failed to load invoice details."
      />
    );
  return <InvoiceEditor invoice={invoice.data} kept={kept} />;
}

type Props = { invoice: StoredInvoice; kept: { values?: InvoiceData } };

function InvoiceEditor({ invoice, kept }: Props) {
  const hasAddresses = useFlag('addAddressesToInvoice');
  const { isTaxEnabled, taxPercentage } = useTradespersonTaxDetails();
  const [stored] = useState(() => invoices.toForm(invoice));
  const draft = useKeptDraft(stored, kept);
  const form = draft.value;

  return (
    <DocumentEditor
      {...frame}
      scrollTestID="private-invoice-edit-view"
      kind={invoices}
      id={invoice.id}
      draft={draft}
      // Another customer's invoice must not keep the address of the one before.
      withAddresses={hasAddresses || form.contactId !== stored.contactId}
      deletion="Delete Invoice"
    >
      <InvoiceFields
        form={form}
        onChange={draft.change}
        hasAddresses={hasAddresses}
        isTaxEnabled={isTaxEnabled || doAnyLineItemsHaveTax(form.lineItems)}
        taxPercentage={taxPercentage}
      />
    </DocumentEditor>
  );
}
