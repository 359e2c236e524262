import { AppointmentsDocument } from '@/api/generated/Appointments';
import { GetInvoiceDocument } from '@/api/generated/GetInvoice';
import { GetRecordDocument } from '@/api/generated/GetRecord';
import { JobCardDetailsDocument } from '@/api/generated/JobCardDetails';
import { JobExistsDocument } from '@/api/generated/JobExists';
import { JobInfoDocument } from '@/api/generated/JobInfo';
import { PaginatedJobsDocument } from '@/api/generated/PaginatedJobs';
import { TradespersonCustomerDocument } from '@/api/generated/TradespersonCustomer';
import { mockQueryStore } from '@/core/stores';

const shown = [
  PaginatedJobsDocument,
  JobInfoDocument,
  JobCardDetailsDocument,
  JobExistsDocument,
  AppointmentsDocument,
  TradespersonCustomerDocument,
  GetInvoiceDocument,
  GetRecordDocument,
];

/** What the tour's screens ask for is answered from sample data. */
export const showSamples = () => mockQueryStore(new Map(shown.map((query) => [query, true])));
