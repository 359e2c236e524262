import { recordDefinitions } from '../sample/definitions';
import type { Certificate } from '../store';
import type { Engineer } from '../subjects/accountStore';
import { joinLines, toDate, toLines, writeHead } from './papers';
import { createPdf } from './pdf';
import type { Picture } from './pictures';

type Pdf = ReturnType<typeof createPdf>;
type FindPicture = (address: string | null | undefined) => Picture | undefined;
type Values = Record<string, unknown>;

const toTitle = (recordType: string) =>
  recordType.replaceAll('_', ' ').replace(/\b\w/g, (letter) => letter.toUpperCase());

/** A certificate with everything that was filled in, in the order of its definition. */
export function createCertificate(
  record: Certificate,
  engineer: Engineer,
  findPicture: FindPicture,
): Buffer {
  const title = toTitle(record.recordType);
  const pdf = createPdf(`${title} ${record.recordNumber ?? ''}`.trim());
  const { contact, contactAddress, jobAddress, job } = record;
  writeHead(
    pdf,
    engineer,
    title,
    [
      ['Number', record.recordNumber ?? ''],
      ['Date of check', toDate(record.dateOfCheck)],
      ['Next check due', toDate(record.dateOfNextCheck)],
      ['Job', job?.referenceId ?? ''],
    ],
    findPicture(engineer.companyLogoUrl),
  );
  pdf.row(
    { text: 'Customer', grey: true },
    { text: jobAddress ? 'Checked at' : '', x: 290, grey: true },
  );
  pdf.row(
    {
      text: joinLines(contact?.fullName, contact?.companyName, toLines(contactAddress)),
      width: 240,
    },
    { text: toLines(jobAddress), x: 290 },
  );

  const { definition } = recordDefinitions.find(({ id }) => id === record.definitionId)!;
  for (const { name, title: heading, fields } of definition.sections) {
    const values = record.report.sections[name] as (Values & { items?: Values[] }) | null;
    const items = values?.items ?? (values ? [values] : []);
    for (const [index, item] of items.entries()) {
      writeHeading(pdf, items.length > 1 ? `${heading} ${index + 1}` : heading);
      writeFields(pdf, fields, item, findPicture);
    }
  }

  writeNotes(pdf, record);
  writeSignatures(pdf, record, engineer, findPicture);
  return pdf.finish();
}

function writeHeading(pdf: Pdf, text: string) {
  pdf.space(18);
  pdf.reserve(60);
  pdf.row({ text, bold: true, size: 12 });
  pdf.rule();
}

type Field = { __typename: string; name: string; type: string; title: string; unit?: string };
type Photo = { url: string; description: string };

/** What the customer has no use for. */
const HIDDEN = ['uuid', 'hidden', 'warning'];

function writeFields(pdf: Pdf, fields: Field[], values: Values, findPicture: FindPicture) {
  for (const { name, type, title, unit = '' } of fields) {
    const value = values[name];
    if (value === undefined || value === null || value === '' || HIDDEN.includes(type)) continue;
    if (type === 'photos') writePhotos(pdf, value as Photo[], findPicture);
    else
      pdf.row({ text: title, width: 270, grey: true }, { text: `${value} ${unit}`.trim(), x: 290 });
  }
}

function writePhotos(pdf: Pdf, photos: Photo[], findPicture: FindPicture) {
  for (const { url, description } of photos) {
    const photo = findPicture(url);
    pdf.space(8);
    pdf.reserve(photo ? 180 : 0);
    if (photo) pdf.space(pdf.picture(photo, 200, 160));
    if (description) pdf.row({ text: description, grey: true, size: 9 });
  }
}

function writeNotes(pdf: Pdf, { detailsOfWorkDone, detailsOfWorkRequired }: Certificate) {
  const notes = [
    ['Work done', detailsOfWorkDone],
    ['Work required', detailsOfWorkRequired],
  ];
  for (const [heading, text] of notes) {
    if (!text) continue;
    writeHeading(pdf, heading!);
    pdf.row({ text });
  }
}

function writeSignatures(
  pdf: Pdf,
  record: Certificate,
  engineer: Engineer,
  findPicture: FindPicture,
) {
  const { receiverName, receiverType, receiverSignatureDate } = record;
  const signatures = [
    { name: `${engineer.fullName}, engineer`, url: engineer.signatureUrl, at: record.dateOfCheck },
    {
      name: [receiverName, receiverType].filter(Boolean).join(', '),
      url: record.receiverSignatureUrl,
      at: receiverSignatureDate,
    },
  ];
  writeHeading(pdf, 'Signatures');
  for (const { name, url, at } of signatures) {
    const signature = findPicture(url);
    if (signature) pdf.space(pdf.picture(signature, 120, 48));
    if (name) pdf.row({ text: [name, signature && toDate(at)].filter(Boolean).join(', ') });
    pdf.space(8);
  }
}
