import type { JobFilter, PaginatedJobsVariables } from '@/api/types';
import type { ListState } from '@/core/lists/listFilters';

/** The jobs that a chip stands for. Any other name stands for all. */
function getJobFilterFromName(name: string | undefined, date: Date): JobFilter {
  switch (name) {
    case 'Unbooked':
      return { booked: false, completed: false };
    case 'In Autobook':
      return { booked: false, completed: false, autobooked: true };
    case 'Booked':
      return { booked: true, completed: false, fulfillmentWindowEndAfter: date.toISOString() };
    case 'Uncompleted':
      return { booked: true, completed: false, fulfillmentWindowEndBefore: date.toISOString() };
    case 'Done':
      return { completed: true };
    default:
      return {};
  }
}

/** Of all types or one. */
const getTypeFilter = (type: string): JobFilter => (type === 'all' ? {} : { jobType: type });

/** What a partner's jobs list asks for. */
export const getPaginatedJobsParams = (
  partnerId: JobFilter['partnerId'],
  { filter, date, orderBy, repairsFirst, customerFilter, typeFilter, search }: ListState<'jobs'>,
): Omit<PaginatedJobsVariables, 'paging'> => ({
  filter: {
    ...getJobFilterFromName(filter, date),
    partnerId,
    contactId: customerFilter?.contactId,
    addressId: customerFilter?.addressId,
    ...getTypeFilter(typeFilter),
    q: search,
  },
  orderBy,
  repairsFirst,
});

/** What a chip's count asks for: it leaves the search aside. */
export const toCountFilter = (
  partnerId: JobFilter['partnerId'],
  state: ListState<'jobs'>,
  filter: string,
) => getPaginatedJobsParams(partnerId, { ...state, filter, search: '' }).filter!;
