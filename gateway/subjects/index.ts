import availability from './availability';
import calendar from './calendar';
import type { Subject } from './context';
import customers from './customers';
import invoices from './invoices';
import jobs from './jobs';
import jobsheets from './jobsheets';
import notifications from './notifications';
import onboarding from './onboarding';
import profile from './profile';
import quotes from './quotes';
import records from './records';
import sending from './sending';
import session from './session';
import skills from './skills';
import statistics from './statistics';
import uploads from './uploads';

export const subjects: Subject[] = [
  availability,
  calendar,
  customers,
  invoices,
  jobs,
  jobsheets,
  notifications,
  onboarding,
  profile,
  quotes,
  records,
  sending,
  session,
  skills,
  statistics,
  uploads,
];
