import Papa from 'papaparse';
import { getContactFullName, getPhoneNumbersArray, type SourceContact } from './candidates';

const columns = [
  'email',
  'forename',
  'surname',
  'companyname',
  'customer_building',
  'customer_street',
  'customer_town',
  'customer_region',
  'customer_postcode',
  'landline',
  'mobile',
  'customer_email',
  'notes',
] as const;

type GESContactRow = Record<(typeof columns)[number], string>;

/** The customers of a Gas Engineer Software export; nothing, if the text is none. */
export function readGESExport(text: string): SourceContact[] | undefined {
  const { data } = Papa.parse<Partial<GESContactRow>>(text, { header: true, skipEmptyLines: true });
  return isGESContacts(data) ? data.map(transformImportedGESContact) : undefined;
}

/** The columns may stand in any order, among others. */
const isGESContacts = (rows: Partial<GESContactRow>[]): rows is GESContactRow[] =>
  rows.every((row) => columns.every((column) => typeof row[column] === 'string'));

const transformImportedGESContact = (row: GESContactRow): SourceContact => ({
  fullName: getContactFullName(row.forename, row.surname),
  companyName: row.companyname,
  emailAddress: row.customer_email,
  phoneNumbers: getPhoneNumbersArray(row.mobile, row.landline),
  addresses: [
    {
      line1: [row.customer_building, row.customer_street].filter(Boolean).join(' '),
      line2: row.customer_region,
      town: row.customer_town,
      postcode: row.customer_postcode,
    },
  ],
  notes: row.notes,
});
