import { GraphQLError } from 'graphql';
import type { Store } from '../store';

/** What every resolver gets as its third argument. */
export type Context = {
  store: Store;
  /** The gateway's time, which a test can set. */
  now(): Date;
  /** The signed-in engineer; missing before the login. */
  userId?: string;
  /** Where the app runs, for the links in mails. */
  appUrl: string;
  /** Absolute address of a path on this gateway. */
  url(path: string): string;
  /** Where to post a file, with the fields that go with it, and where it can be read afterwards. */
  uploadTarget(key: string): {
    uploadUrl: string;
    destinationUrl: string;
    signedFields: Record<string, string>;
  };
  /** Deletes uploaded files, by the last parts of their addresses. */
  deleteFiles(names: string[]): void;
  /** Leads the engineer, who sends the access token along, to the document as a PDF. */
  pdfUrl(kind: 'invoices' | 'quotes' | 'records', id: string): string;
  /** The same for whoever gets the link in a mail or message. */
  openPdfUrl: Context['pdfUrl'];
};

type Resolver = (parent: any, args: any, context: Context) => unknown;

/**
 * One subject's resolvers by type and field. A field without one is read from
 * the record itself. `__resolveType` of an interface or union names the type of
 * a record that carries no `__typename`.
 */
export type Subject = Record<string, Record<string, Resolver>>;

/**
 * An error in the gateway's form. `status` and `body` are those of the service
 * behind the gateway, as the app reads them from `extensions.response`.
 */
export function refusal(
  message: string,
  { code = 'BAD_USER_INPUT', status = 400, body = {} as Record<string, unknown> } = {},
) {
  return new GraphQLError(message, { extensions: { code, response: { status, body } } });
}

export function findById<T extends { id: string }>(records: T[], id: string, name: string): T {
  const record = records.find((each) => each.id === id);
  if (!record) throw refusal(`${name} ${id} not found`, { code: 'NOT_FOUND', status: 404 });
  return record;
}

export const signedIn = ({ store, userId }: Context) =>
  findById(store.engineers, userId ?? '', 'Engineer');

/**
 * Fills in where the files of the sample data are. They are stored without an
 * address, which only the running gateway has.
 */
export const withFileAddresses = <T>(value: T, { url }: Context): T =>
  JSON.parse(JSON.stringify(value).replaceAll('{files}', url('/files/sample')));
