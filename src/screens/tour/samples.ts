import type { QueryName } from '@/api/generated/operationNames';
import { mockQueryStore } from '@/core/stores';

/** By name: with their documents, the first screen would load them, too. */
const shown: QueryName[] = [
  'PaginatedJobs',
  'JobInfo',
  'JobCardDetails',
  'JobExists',
  'Appointments',
  'TradespersonCustomer',
  'GetInvoice',
  'GetRecord',
];

/** What the tour's screens ask for is answered from sample data. */
export const showSamples = () => mockQueryStore(new Set(shown));
