import type { ApolloClient, TypedDocumentNode } from '@apollo/client';
import type { QueryName } from '@/api/generated/operationNames';
import type { Before } from '@/core/drafts/unanswered';
import type { JobPick } from '@/core/navigation/routes';
import type { Navigation } from '@/core/navigation/useNavigation';
import type { Question } from '@/core/writes/saysYes';

/** As the gateway's routes for sending name them. */
export type DocumentName = 'invoices' | 'quotes' | 'records';

/** What every invoice, quote and certificate has. */
export type StoredDocument = {
  id: string;
  jobId?: string | null;
  contact?: { id: string } | null;
  contactAddress?: { id: string } | null;
  jobAddress?: { id: string } | null;
  sentAt?: string | null;
};

/** What every form has: the fields that a customer or a job fills. */
export type DocumentForm = {
  contactId: string;
  contactAddressId?: string | null;
  jobAddressId?: string | null;
  jobId?: string | null;
};

/** An operation, and where its answer lies: `query` and `mutation` make one. */
type Operation<Variables> = { document: TypedDocumentNode<any, Variables>; field: string };

/**
 * One kind of document: all that the shared lists, details, editors and writes need to know of it.
 * Where the kinds differ, a value here says so; nothing else asks which kind it has before it.
 */
export type DocumentDescription<
  Stored extends StoredDocument = any,
  Form extends DocumentForm = any,
  Input = any,
> = {
  name: DocumentName;
  typename: 'Invoice' | 'Quote' | 'ZervioRecord';
  /** In the middle of a sentence. */
  word: 'invoice' | 'quote' | 'certificate';

  get: Operation<{ id: string }>;
  create: Operation<{ input: Input }>;
  update: Operation<{ id: string; input: Input }>;
  remove: Operation<{ id: string }>;
  markAsSent: Operation<{ id: string }>;
  pdf: Operation<{ id: string; preview?: boolean | null }> & { link: string };
  /** Lists, counts and cards that show something old after any write. */
  stale: QueryName[];

  openDetails(navigation: Navigation, id: string): void;
  openEditor(navigation: Navigation, id: string): void;
  /** What opens the list of jobs for one that is to get this document. */
  toJobPick(id: string): JobPick;

  /** Why it can't be changed any more, if that is so. */
  whyFinal?(stored: Stored): string | undefined;
  toForm(stored: Stored): Form;
  toInput(form: Form, options: { withAddresses: boolean }): Input;
  /** What keeps a form from being saved, in the order in which the engineer meets it. */
  findProblem(form: Form): string | undefined;
  /** What has to be sent before the form: a signature. Returns what that changes in the form. */
  prepare?(form: Form, client: ApolloClient, id?: string): Promise<Partial<Form>>;
  /** After the answer to a creation got lost: the document that it made, unknown before. */
  findMade(
    input: Input,
    before: Before,
    client: ApolloClient,
  ): Promise<{ id: string; jobId?: string | null } | undefined>;
  /** What two new ones have in common that were to be the same. */
  toContent(input: Input): unknown;
  /** Where its number stands, if the gateway counts them. */
  numberField?: 'invoiceNumber' | 'quoteNumber';

  /** Tells analytics that the PDF was looked at, which a document needn't have loaded for. */
  trackPreviewed(id: string, stored: Stored | undefined, client: ApolloClient): void;
  /** The customer's address is the one where the work was done. */
  shouldHaveSameJobAndContactAddress?(form: Form): boolean;
  /** A customer is picked together with an address, and another customer unlinks the job. */
  isForAddress?: boolean;
  /** For another customer: clears what only the first can have given, and what was found at their home. */
  forgetCustomer?(form: Form): Partial<Form>;
  /** Its own date, and what a new one that is finished on a later day changes with it. */
  date: string;
  moveTo(form: Form, day: Date): Partial<Form>;
  /** Whether it says what was done on its date: that stays, whenever the rest is written. */
  isOfItsDay?(form: Form): boolean;

  texts: {
    created: string;
    notCreated: string;
    updated: string;
    notUpdated: string;
    deleted: string;
    notDeleted: string;
    notPreviewed: string;
    notLoaded: string;
    deletion: Question;
  };
};

/** The answer lies below the engineer. */
export const query = <Engineer, Variables>(
  document: TypedDocumentNode<{ tradesperson?: Engineer | null }, Variables>,
  field: keyof Engineer & string,
): Operation<Variables> => ({ document, field });

export const mutation = <Answer, Variables>(
  document: TypedDocumentNode<Answer, Variables>,
  field: keyof Answer & string,
): Operation<Variables> => ({ document, field });

/** The link is a field of the answer. */
export const pdfMutation = <Answer, Variables, Field extends keyof Answer & string>(
  document: TypedDocumentNode<Answer, Variables>,
  field: Field,
  link: keyof NonNullable<Answer[Field]> & string,
) => ({ ...mutation(document, field), link });

/** What a mutation answered. */
export const readAnswer = ({ field }: { field: string }, data: any) => data?.[field] ?? undefined;

/** One document of a query. */
export const readDocument = ({ field }: { field: string }, data: any) =>
  data?.tradesperson?.[field] ?? undefined;
