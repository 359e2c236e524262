import { certificates } from './certificates/certificates';
import type { DocumentDescription, DocumentName } from './description';
import { invoices } from './invoices/invoices';
import { quotes } from './quotes/quotes';

export const documentKinds: Record<DocumentName, DocumentDescription> = {
  invoices,
  quotes,
  records: certificates,
};
