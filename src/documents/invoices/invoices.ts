import type { ApolloClient } from '@apollo/client';
import { CreateInvoiceDocument } from '@/api/generated/CreateInvoice';
import { DeleteInvoiceDocument } from '@/api/generated/DeleteInvoice';
import { GenerateInvoicePdfDocument } from '@/api/generated/GenerateInvoicePdf';
import { GetInvoiceDocument } from '@/api/generated/GetInvoice';
import { GetInvoicesV2Document } from '@/api/generated/GetInvoicesV2';
import { MarkInvoiceAsSentDocument } from '@/api/generated/MarkInvoiceAsSent';
import { UpdateInvoiceDocument } from '@/api/generated/UpdateInvoice';
import { InvoiceOrderBy, type InvoiceInput } from '@/api/types';
import { fetchNow } from '@/core/data/refetch';
import type { Before } from '@/core/drafts/unanswered';
import { mutation, pdfMutation, query, type DocumentDescription } from '../description';
import { moveInvoice } from '../priced/dueDate';
import { isSameMoment, toPricedContent } from '../priced/pricedForm';
import { trackInvoice } from './invoiceEvents';
import {
  convertInvoiceToInvoiceInput,
  findInvoiceProblem,
  mapInvoiceInputToServerInput,
  type InvoiceData,
  type StoredInvoice,
} from './invoiceForm';

/** The invoices that engineers write themselves, for their own customers. */
export const invoices: DocumentDescription<StoredInvoice, InvoiceData, InvoiceInput> = {
  name: 'invoices',
  typename: 'Invoice',
  word: 'invoice',

  get: query(GetInvoiceDocument, 'invoice'),
  create: mutation(CreateInvoiceDocument, 'createInvoice'),
  update: mutation(UpdateInvoiceDocument, 'updateInvoice'),
  remove: mutation(DeleteInvoiceDocument, 'deleteInvoice'),
  markAsSent: mutation(MarkInvoiceAsSentDocument, 'markInvoiceAsSent'),
  pdf: pdfMutation(GenerateInvoicePdfDocument, 'generateInvoicePdf', 'invoiceUrl'),
  stale: [
    'GetInvoice',
    'GetInvoicesV2',
    'Invoices',
    'GetInvoiceStats',
    'GetInvoiceIncome',
    'JobInfo',
    'JobInfoNew',
  ],

  openDetails: ({ navigate }, invoiceId) => navigate('PrivateInvoiceDetails', { invoiceId }),
  openEditor: ({ navigate }, invoiceId) => navigate('EditPrivateInvoice', { invoiceId }),
  toJobPick: (invoiceId) => ({ name: 'link-job-to-invoice', params: { invoiceId } }),

  // Nobody would collect what was added.
  whyFinal: ({ paidAt }) =>
    paidAt ? 'Not saved: this invoice is paid. Put what is new on another one' : undefined,
  toForm: convertInvoiceToInvoiceInput,
  toInput: mapInvoiceInputToServerInput,
  findProblem: findInvoiceProblem,
  findMade,
  toContent: toPricedContent,
  numberField: 'invoiceNumber',
  trackPreviewed: (_, invoice, client) =>
    void trackInvoice('Invoice previewed', invoice ?? {}, client),

  date: 'invoicedAt',
  moveTo: (form, day) => moveInvoice(form, day.toISOString()),

  texts: {
    created: 'Invoice created',
    notCreated: 'Failed to create invoice',
    updated: 'Invoice updated',
    notUpdated: 'Failed to update invoice',
    deleted: 'Invoice deleted',
    notDeleted: 'Failed to delete the invoice',
    notPreviewed: 'An error occurred while trying to preview this invoice',
    notLoaded: 'Failed to load private invoice',
    deletion: {
      title: 'Delete Invoice',
      message: 'Are you sure you want to delete this invoice?',
      no: 'Cancel',
      yes: 'Delete',
      isFinal: true,
    },
  },
};

/** The new invoice for the customer and the job that was written just then. */
async function findMade(
  { contactId, jobId, invoicedAt, quoteId }: InvoiceInput,
  before: Before,
  client: ApolloClient,
) {
  const asked = {
    filters: { contactId, jobId },
    orderBy: InvoiceOrderBy.AddedDesc,
    paging: { page: 1, pageSize: 50 },
  };
  const data = await fetchNow(client, GetInvoicesV2Document, asked, 'no-cache');
  const made = data?.tradesperson?.invoicesV2?.results.find(
    (invoice) => !before.knew(invoice) && isSameMoment(invoice.invoicedAt, invoicedAt),
  );
  return made && { ...made, quoteId };
}
