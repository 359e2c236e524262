import { equal } from '@wry/equality';
import type { InvoiceOrderBy, JobOrderBy, QuoteOrderBy, RecordOrderBy } from '@/api/types';
import type { CustomerFilter } from '../navigation/routes';
import type { Partner } from '../partners/partnerRules';

type OrderBy = {
  jobs: JobOrderBy;
  invoices: InvoiceOrderBy;
  quotes: QuoteOrderBy;
  records: RecordOrderBy;
};
export type ListKind = keyof OrderBy;

/** What an engineer can choose about a list, or what opened it did. */
type Choice<Kind extends ListKind> = {
  /** The chip. */
  filter?: string;
  orderBy?: OrderBy[Kind];
  search?: string;
  /** One type of job or certificate, or "all". */
  typeFilter?: string;
  customerFilter?: CustomerFilter;
  jobId?: string;
  /** The reference by which the engineer knows the job. */
  jobLabel?: string;
};

export type ListState<Kind extends ListKind = ListKind> = Choice<Kind> & {
  orderBy: OrderBy[Kind];
  search: string;
  typeFilter: string;
  /** Jobs only: callouts stand first. */
  repairsFirst?: boolean;
  /** The moment of the last change: it parts what lies ahead from what is overdue. */
  date: Date;
};

/** All that is kept of a list's filters: the rest follows from it and from the partner. */
export type Chosen<Kind extends ListKind> = { choice: Choice<Kind>; date: Date };
type PartnerType = Partner['type'];

type Filters<Kind extends ListKind> = {
  fields: readonly (keyof Choice<Kind>)[];
  firstFilter: string | Partial<Record<PartnerType, string>>;
  defaultOrder: OrderBy[Kind];
  /** By chip; `other` holds for all that aren't named. */
  orders: Record<string, readonly OrderBy[Kind][]> & { other: readonly OrderBy[Kind][] };
};

const added = ['added_ASC', 'added_DESC'] as const;
const booked = ['booking_date_ASC', 'booking_date_DESC'] as const;
const sent = ['sent_ASC', 'sent_DESC'] as const;
const disputed = ['disputed_ASC', 'disputed_DESC'] as const;
const paperFields = ['filter', 'orderBy', 'search', 'jobId', 'jobLabel'] as const;

const table: { [Kind in ListKind]: Filters<Kind> } = {
  jobs: {
    fields: ['filter', 'orderBy', 'search', 'typeFilter', 'customerFilter'],
    firstFilter: 'Unbooked',
    defaultOrder: 'added_DESC',
    orders: {
      Unbooked: [...added, 'postcode'],
      'In Autobook': [...added, 'postcode'],
      other: [...added, ...booked, 'postcode'],
    },
  },
  invoices: {
    fields: paperFields,
    firstFilter: { private: 'Unsent', bwc: 'Paid', zrv: 'Paid' },
    defaultOrder: 'added_DESC',
    orders: {
      All: [...added, 'postcode', ...sent, ...disputed],
      Disputed: [...added, ...disputed, 'postcode'],
      other: [...added, 'postcode'],
    },
  },
  quotes: {
    fields: paperFields,
    firstFilter: 'Unsent',
    defaultOrder: 'added_ASC',
    orders: {
      Unsent: [...added, 'postcode'],
      Sent: [...sent, 'postcode'],
      other: [...added, 'postcode', ...sent],
    },
  },
  records: {
    fields: [...paperFields, 'typeFilter'],
    firstFilter: 'Unsent',
    defaultOrder: 'checked_ASC',
    orders: { other: ['checked_ASC', 'checked_DESC', 'postcode'] },
  },
};

/** The orders that make sense under a chip. */
export function getAllowedOrderByOptions<Kind extends ListKind>(
  filter: string | undefined,
  kind: Kind,
): readonly OrderBy[Kind][] {
  const { orders } = table[kind];
  return Object.hasOwn(orders, filter ?? '') ? orders[filter!] : orders.other;
}

/** What of a route's params is about the list. */
export function toChoice<Kind extends ListKind>(kind: Kind, params: object): Choice<Kind> {
  const { fields } = table[kind];
  return Object.fromEntries(
    Object.entries(params).filter(([name]) => fields.some((field) => field === name)),
  );
}

/** What the list shows. An order that the chip doesn't allow waits for one that does. */
export function toListState<Kind extends ListKind>(
  kind: Kind,
  { choice, date }: Chosen<Kind>,
  partnerType?: PartnerType,
): ListState<Kind> {
  const { firstFilter, defaultOrder } = table[kind];
  const first = typeof firstFilter === 'string' ? firstFilter : firstFilter[partnerType!];
  const filter = choice.filter || (choice.jobLabel ? 'All' : first);
  const isAllowed = getAllowedOrderByOptions(filter, kind).includes(choice.orderBy!);
  return {
    ...choice,
    search: choice.search ?? '',
    typeFilter: choice.typeFilter ?? 'all',
    filter,
    orderBy: isAllowed ? choice.orderBy! : defaultOrder,
    ...(kind === 'jobs' && {
      repairsFirst:
        partnerType !== undefined &&
        partnerType !== 'private' &&
        (filter === 'All' || filter === 'Unbooked'),
    }),
    date,
  };
}

/** Choosing what stands already changes nothing. */
export function choose<Kind extends ListKind>(
  kind: Kind,
  chosen: Chosen<Kind>,
  change: Choice<Kind>,
  { date, partnerType }: { date: Date; partnerType?: PartnerType },
): Chosen<Kind> {
  const standing: Choice<Kind> = {
    ...toListState(kind, chosen, partnerType),
    orderBy: chosen.choice.orderBy ?? table[kind].defaultOrder,
  };
  const fields = Object.keys(change) as (keyof Choice<Kind>)[];
  if (fields.every((field) => equal(standing[field], change[field]))) return chosen;
  return { choice: { ...chosen.choice, ...change }, date };
}
