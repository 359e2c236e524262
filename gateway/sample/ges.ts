import type { Customer } from '../store';
import awkward from './gesCustomers.json';
import people from './people.json';

const COLUMNS = [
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
];

type Row = Record<string, string | undefined>;

/**
 * The customers that the engineer has in another product: awkward ones, one of
 * them twice, one whom the engineer has here already, and ordinary ones up to
 * the number asked for.
 */
export function createGesCustomers(
  [{ contact }]: Customer[],
  count: number,
): Record<string, string>[] {
  const [forename, surname] = contact.fullName.split(' ');
  const known = {
    forename,
    surname,
    mobile: contact.phoneNumberList[0].originallyEnteredAs!,
    customer_email: contact.emailAddress!,
  };
  const rows: Row[] = [...awkward, awkward[0], known];
  while (rows.length < count) {
    const number = rows.length;
    rows.push({
      forename: people.names[number % people.names.length].split(' ')[0],
      surname: `${people.names[number % 7].split(' ').at(-1)} ${number}`,
      mobile: `07700 9${String(number).padStart(5, '0')}`,
    });
  }
  return rows.map((row) =>
    Object.fromEntries(COLUMNS.map((column) => [column, row[column] ?? ''])),
  );
}
