import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { useFlag } from '@/core/flags/flags';
import { useKeptForm } from '@/core/forms/useKeptForm';
import { usePreviousScreen } from '@/core/navigation/usePreviousScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { trackEvent } from '@/core/services/analytics';
import { DocumentEditor, toKeptKey } from '@/documents/editor/DocumentEditor';
import { useKeptDraft } from '@/documents/editor/useKeptDraft';
import { trackNewInvoice } from '@/documents/invoices/invoiceEvents';
import { InvoiceFields } from '@/documents/invoices/InvoiceFields';
import type { NewInvoiceData } from '@/documents/invoices/invoiceForm';
import { invoices } from '@/documents/invoices/invoices';
import { useNewInvoice } from '@/documents/invoices/newInvoice';
import { useInvoiceDetails, type InvoiceDetails } from '@/documents/lines/useInvoiceDetails';
import { Screen } from '@/ui/frame/Screen';

const frame = { title: 'Create Invoice', testID: 'create-private-invoice-screen' };

/** A new invoice: for a job, from a quote, for a customer, or for whomever the engineer picks. */
export function CreatePrivateInvoiceScreen() {
  // What comes later is picked in the form.
  const [opening] = useState(useRouteParams('CreatePrivateInvoice'));
  const initial = useNewInvoice(opening);
  const details = useInvoiceDetails();
  const openedFor = toKeptKey(invoices, opening.quoteId ?? opening.jobId ?? opening.customerId);
  const kept = useKeptForm<NewInvoiceData>(openedFor);

  if (!initial.data || !details.data || !kept) {
    const missing = initial.error || !details.error ? initial : details;
    return (
      <Screen
        {...frame}
        back
        query={{ ...missing, data: undefined }}
        failure="Failed to load invoice details."
      />
    );
  }
  return (
    <NewInvoiceEditor
      initial={initial.data}
      kept={kept}
      keptAs={openedFor}
      details={details.data}
    />
  );
}

type Props = {
  initial: NewInvoiceData;
  kept: { values?: NewInvoiceData };
  keptAs: string;
  details: InvoiceDetails;
};

function NewInvoiceEditor({ initial, kept, keptAs, details }: Props) {
  const client = useApolloClient();
  const hasAddresses = useFlag('addAddressesToInvoice');
  const previousScreen = usePreviousScreen();
  useEffect(() => {
    trackEvent('Invoice creation started', { selected_screen_name: previousScreen });
  }, [previousScreen]);

  const draft = useKeptDraft(initial, kept);
  // The next number fills the field until somebody types another.
  const { invoiceNumber = String(details.invoiceNumber ?? '') } = draft.value;
  const form = { ...draft.value, invoiceNumber };

  return (
    <DocumentEditor
      {...frame}
      scrollTestID="new-private-invoice-view"
      kind={invoices}
      draft={{ ...draft, value: form }}
      keptAs={keptAs}
      withAddresses={hasAddresses}
      track={(created) => void trackNewInvoice(created, client)}
    >
      <InvoiceFields
        form={form}
        onChange={draft.change}
        hasAddresses={hasAddresses}
        isTaxEnabled={details.isTaxEnabled}
        taxPercentage={details.taxPercentage}
      />
    </DocumentEditor>
  );
}
