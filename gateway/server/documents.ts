/*
 * Turns an invoice, quote or certificate from the store into a PDF assembled by hand. The record
 * is reduced to lines of text, which become one content stream; the file's objects are then joined
 * while their offsets are noted for the cross-reference table. An unknown kind or id gives
 * undefined instead of a file.
 */
import type { Invoice, Quote, Store } from '../store';
import { getTotal } from '../subjects/papers';

const price = (pounds: number) => `£${pounds.toFixed(2)}`;

const describePaper = (title: string, paper: Invoice | Quote) => [
  title,
  paper.contact?.fullName ?? '',
  ...paper.lineItems.map(
    ({ description, quantity, amount }) => `${quantity} x ${description}: ${price(amount)}`,
  ),
  `Total: ${price(getTotal(paper))}`,
];

/** The document's texts, line by line. */
function describe({ invoices, quotes, certificates }: Store, kind: string, id: string) {
  const find = <T extends { id: string }>(records: T[]) => records.find((each) => each.id === id);

  // Another kind gives false and an unknown id undefined; both fall through to the next check.
  const invoice = kind === 'invoices' && find(invoices);
  if (invoice) return describePaper(`Invoice ${invoice.invoiceNumber}`, invoice);
  const quote = kind === 'quotes' && find(quotes);
  if (quote) return describePaper(`Quote ${quote.quoteNumber}`, quote);
  const certificate = kind === 'records' && find(certificates);
  if (!certificate) return undefined;
  const { recordType, recordNumber, contact, dateOfCheck } = certificate;
  return [
    `${recordType.replaceAll('_', ' ')} ${recordNumber ?? ''}`,
    contact?.fullName ?? '',
    dateOfCheck,
  ];
}

/** A plain one-page PDF, enough for every viewer. */
export function createPdf(store: Store, kind: string, id: string): Buffer | undefined {
  const lines = describe(store, kind, id);
  if (!lines) return undefined;

  // Brackets and backslashes have a meaning of their own in a PDF's texts.
  const texts = lines.map((line) => `(${line.replace(/[\\()]/g, '\\$&')}) Tj T*`).join('\n');
  const page = `BT /F1 16 Tf 24 TL 60 760 Td\n${texts}\nET`;
  // An object's number is its position plus one, and references such as 4 0 R rely on this order.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${page.length} >>\nstream\n${page}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];

  let file = '%PDF-1.4\n';
  // The offset is read before the object is appended, so the first is 9, the length of the header
  // line. Table entries must be exactly 20 bytes, hence the padding and the space before the line
  // break.
  const offsets = objects.map((object, index) => {
    const offset = String(file.length).padStart(10, '0');
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${offset} 00000 n \n`;
  });
  // The free entry 0 counts as well: five objects give 6.
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${offsets.join('')}`;
  const trailer = `trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  // Latin-1 writes one byte per character, so lengths and offsets counted in characters hold as
  // bytes, also for the pound sign.
  return Buffer.from(file + table + trailer, 'latin1');
}
