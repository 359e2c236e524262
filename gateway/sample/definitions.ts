/*
 * Collects the definitions of job sheets and certificates, and makes reports that belong to them
 * from stored samples.
 */
import { format } from 'date-fns';
import type { Report } from '../store';
import boilerServiceSheet from './definitions/jobsheet-boiler-service.json';
import consolidatedSheet from './definitions/jobsheet-consolidated.json';
import repairSheet from './definitions/jobsheet-repair.json';
import boilerServiceRecord from './definitions/record-boiler-service.json';
import gasWarningNotice from './definitions/record-gas-warning-notice.json';
import homeownerGasSafety from './definitions/record-homeowner-gas-safety.json';
import landlordGasSafety from './definitions/record-landlord-gas-safety.json';
import reports from './reports.json';

/** What a job sheet asks for. */
export const jobSheetDefinitions = [boilerServiceSheet, consolidatedSheet, repairSheet];

/** What a certificate asks for. */
export const recordDefinitions = [
  boilerServiceRecord,
  gasWarningNotice,
  homeownerGasSafety,
  landlordGasSafety,
];

/** A report for the definition, filled wholly or by half, with this customer and time in it. */
export function createReport(
  definitionId: string,
  progress: 'filled' | 'half',
  customer: string,
  completedAt: Date,
): Report {
  const samples: Record<string, { filled: object; half?: object }> = reports;
  const values: Record<string, string> = {
    customer,
    date: format(completedAt, 'yyyy-MM-dd'),
    day: format(completedAt, 'dd/MM/yyyy'),
    time: completedAt.toISOString(),
  };
  // The id must have a sample with the progress asked for; otherwise this line or the next throws.
  const text = JSON.stringify(samples[definitionId][progress]);
  // Replacing in the JSON text reaches marks at any depth and gives each caller an object of its
  // own. `{customer}` becomes the name, while an unknown mark such as `{files}` stays. Values land
  // inside JSON strings, so they must hold no double quotes or backslashes.
  return JSON.parse(text.replace(/\{(\w+)\}/g, (mark, name) => values[name] ?? mark));
}
