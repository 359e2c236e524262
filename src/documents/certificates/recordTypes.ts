import { useFlag } from '@/core/flags/flags';
import { capitalizeAllWords } from '@/jobs/labels';

export type RecordType =
  | 'landlord_gas_safety'
  | 'gas_warning_notice'
  | 'boiler_service'
  | 'homeowner_gas_safety';

export const formatRecordType = (type: string) =>
  type === 'boiler_service' ? 'Service' : capitalizeAllWords(type.replaceAll('_', ' '));

/** Whether it says when the next check is due. */
export const hasDateOfNextSafetyCheck = (type: string) =>
  ['landlord_gas_safety', 'homeowner_gas_safety', 'boiler_service'].includes(type);

/** The certificates that the engineer may create, in the picker's order. */
export function useRecordTypes(): RecordType[] {
  const offers: [RecordType, boolean][] = [
    ['landlord_gas_safety', true],
    ['gas_warning_notice', useFlag('showWarningNotices2')],
    ['boiler_service', useFlag('showBoilerServiceRecords2')],
    ['homeowner_gas_safety', useFlag('showHomeownerGasSafetyRecords2')],
  ];
  return offers.filter(([, isOffered]) => isOffered).map(([type]) => type);
}
