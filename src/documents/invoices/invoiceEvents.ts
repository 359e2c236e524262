import type { ApolloClient } from '@apollo/client';
import { TradespersonDetailsDocument } from '@/api/generated/TradespersonDetails';
import type { JobTrackingDetails, LineItemInput, TradespersonDetails } from '@/api/types';
import { getInvoiceTotals } from '@/core/money';
import { trackEvent } from '@/core/services/analytics';
import { nullify } from '@/core/writes/nullify';
import { findJob } from '../findJob';

type Invoice = {
  /** Missing while the invoice has yet to load. */
  id?: string;
  jobId?: string | null;
  dueDate?: string | null;
  paymentToDate?: number | null;
  lineItems?: LineItemInput[] | null;
  discountType?: string | null;
  discountAmount?: number | null;
};

type Step = 'Invoice created' | 'Invoice previewed' | 'Invoice paid';

/** Tells of a step in an invoice's life, and what the engineer has set up for invoices. */
export async function trackInvoice(step: Step, invoice: Invoice, client: ApolloClient) {
  const engineer = client.readQuery({ query: TradespersonDetailsDocument })?.tradesperson;
  const job = await findJob(invoice.jobId, client);
  trackEvent(step, describeInvoice(invoice, engineer, job));
}

type Created = Invoice & {
  amount?: number | null;
  invoicedAt?: string | null;
  quoteId?: string | null;
  hasDiscount?: boolean | null;
};

/** A quote that has become an invoice is told of, too. */
export async function trackNewInvoice(invoice: Created, client: ApolloClient) {
  await trackInvoice('Invoice created', invoice, client);
  trackEvent(
    'Invoice creation completed',
    nullify({
      date_of_invoice: invoice.invoicedAt,
      total_amount: invoice.amount,
      due_date: invoice.dueDate,
      selected_screen_name: 'CreatePrivateInvoice',
    }),
  );
  if (!invoice.quoteId) return;
  const engineer = client.readQuery({ query: TradespersonDetailsDocument })?.tradesperson;
  trackEvent(
    'Quote converted to invoice',
    nullify({
      is_company_logo_added: Boolean(engineer?.companyLogoUrl),
      invoice_id: invoice.id,
      quote_id: invoice.quoteId,
      job_id: invoice.jobId,
      count_of_items: invoice.lineItems?.length,
      discount_applied: invoice.hasDiscount,
      discount_type: invoice.discountType,
      discount_value: invoice.discountAmount,
    }),
  );
}

const describeInvoice = (
  invoice: Invoice,
  engineer?: TradespersonDetails['tradesperson'],
  job?: JobTrackingDetails['job'],
) =>
  nullify({
    is_company_logo_added: Boolean(engineer?.companyLogoUrl),
    is_company_bank_details_added: Boolean(
      engineer?.bankAccountNumber &&
      engineer.bankAccountName &&
      engineer.bankSortCode &&
      engineer.bankInstitutionName,
    ),
    job_id: invoice.jobId,
    job_type: job?.type?.name,
    brand: job?.brand?.name,
    invoice_id: invoice.id,
    total_value: getInvoiceTotals(
      invoice.lineItems ?? [],
      invoice.discountType,
      invoice.discountAmount,
    ).total,
    total_value_currency: 'GBP',
    count_of_items: invoice.id && (invoice.lineItems?.length ?? 0),
    due_date: invoice.dueDate,
    payment_to_date_at_creation: invoice.paymentToDate,
  });
