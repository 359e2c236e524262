import { format, parseISO } from 'date-fns';
import { fullyFormatAsMoney, getInvoiceTotals } from '@/core/money';
import type { Address, Invoice, Quote } from '../store';
import type { Engineer } from '../subjects/accountStore';
import { createPdf, WIDTH } from './pdf';
import type { Picture } from './pictures';

const price = (pounds: number) => fullyFormatAsMoney(pounds, '£').replace('£-', '-£');

export const toDate = (moment: string | null | undefined) =>
  moment ? format(parseISO(moment), 'd MMM yyyy') : '';

export const toLines = (address: Address | null | undefined) =>
  address
    ? [address.line1, address.line2, address.town, address.postcode].filter(Boolean).join('\n')
    : '';

export const joinLines = (...lines: (string | null | undefined)[]) =>
  lines.filter(Boolean).join('\n');

/** Logo and name of the business on the left, the document's title and number on the right. */
export function writeHead(
  pdf: ReturnType<typeof createPdf>,
  engineer: Engineer,
  title: string,
  details: [label: string, value: string][],
  logo?: Picture,
) {
  const logoHeight = logo ? pdf.picture(logo, 130, 50) : 0;
  pdf.row({ text: title, x: WIDTH, right: true, bold: true, size: 20, width: 330 });
  pdf.space(Math.max(12, logoHeight - 18));
  const { companyName, fullName, emailAddress, taxRegistrationNumber } = engineer;
  const vat = taxRegistrationNumber && `VAT number ${taxRegistrationNumber}`;
  const known = details.filter(([, value]) => value);
  pdf.row(
    { text: joinLines(companyName, fullName, emailAddress, vat), width: 240 },
    { text: known.map(([label]) => label).join('\n'), x: 290, grey: true },
    { text: known.map(([, value]) => value).join('\n'), x: WIDTH, right: true, width: 130 },
  );
  pdf.space(12);
}

/** An invoice or quote as the customer gets it. */
export function createPaper(paper: Invoice | Quote, engineer: Engineer, logo?: Picture): Buffer {
  const invoice = 'invoiceNumber' in paper ? paper : undefined;
  const title = invoice
    ? `Invoice #${invoice.invoiceNumber}`
    : `Quote #${(paper as Quote).quoteNumber}`;
  const pdf = createPdf(title);
  const reference = invoice?.jobReferenceId ?? paper.job?.referenceId ?? '';
  const dates: [string, string][] = invoice
    ? [
        ['Date', toDate(invoice.invoicedAt)],
        ['Payment due', toDate(invoice.dueDate)],
        ['Paid', toDate(invoice.paidAt)],
      ]
    : [['Date', toDate((paper as Quote).quotedAt)]];
  writeHead(pdf, engineer, title, [...dates, ['Job', reference]], logo);

  const { contact, contactAddress, jobAddress } = paper;
  const partner = invoice && invoice.partner.slug !== 'private' ? invoice.partner.name : undefined;
  pdf.row(
    { text: partner ? 'For' : 'To', grey: true },
    { text: jobAddress ? 'Work at' : '', x: 290, grey: true },
  );
  pdf.row(
    {
      text: joinLines(partner, contact?.fullName, contact?.companyName, toLines(contactAddress)),
      width: 240,
    },
    { text: toLines(jobAddress), x: 290 },
  );
  pdf.space(20);

  writeItems(pdf, paper);
  writeTotals(pdf, paper);

  if (paper.additionalComment) {
    pdf.space(16);
    pdf.row({ text: paper.additionalComment });
  }
  if (invoice && !partner && engineer.bankAccountNumber) writeBankDetails(pdf, engineer);
  return pdf.finish();
}

/** Where the columns of figures end. */
const COLUMNS = { quantity: 300, amount: 375, tax: 420, price: WIDTH };

function writeItems(pdf: ReturnType<typeof createPdf>, { lineItems }: Invoice | Quote) {
  const head = (text: string, x: number) => ({ text, x, right: true, grey: true, size: 9 });
  pdf.row(
    { text: 'Description', grey: true, size: 9 },
    head('Quantity', COLUMNS.quantity),
    head('Price', COLUMNS.amount),
    head('VAT', COLUMNS.tax),
    head('Amount', COLUMNS.price),
  );
  pdf.rule();
  for (const { description, quantity, amount, taxPercentage } of lineItems) {
    pdf.row(
      { text: description, width: 245 },
      { text: String(quantity), x: COLUMNS.quantity, right: true },
      { text: price(amount), x: COLUMNS.amount, right: true },
      { text: `${taxPercentage ?? 0}%`, x: COLUMNS.tax, right: true },
      { text: price(amount * quantity), x: COLUMNS.price, right: true },
    );
    pdf.space(4);
  }
  pdf.rule();
}

function writeTotals(pdf: ReturnType<typeof createPdf>, paper: Invoice | Quote) {
  const { subTotal, totalDiscount, totalVAT, total } = getInvoiceTotals(
    paper.lineItems,
    paper.discountType,
    paper.discountAmount,
  );
  const write = (label: string, amount: number, bold?: boolean) =>
    pdf.row({ text: label, x: 290, bold }, { text: price(amount), x: WIDTH, right: true, bold });

  pdf.reserve(110);
  write('Sub total', subTotal);
  if (totalDiscount) write('Discount', -totalDiscount);
  write('VAT', totalVAT);
  pdf.rule(290);
  write('Total', total, true);
  if ('paymentToDate' in paper && paper.paymentToDate && !paper.paidAt) {
    write('Paid to date', paper.paymentToDate);
    write('Balance due', total - paper.paymentToDate, true);
  }
}

function writeBankDetails(pdf: ReturnType<typeof createPdf>, engineer: Engineer) {
  pdf.space(20);
  pdf.reserve(75);
  pdf.row({ text: 'How to pay', bold: true });
  pdf.row(
    { text: 'Account name\nAccount number\nSort code\nBank', grey: true },
    {
      text: [
        engineer.bankAccountName,
        engineer.bankAccountNumber,
        engineer.bankSortCode,
        engineer.bankInstitutionName,
      ].join('\n'),
      x: 100,
    },
  );
}
