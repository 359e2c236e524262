import type { SheetOwner } from '../fields/fieldProps';
import { getJobSheetReport } from '../sheet/report';
import { getRateType } from './rateCard';
import { useRateCard } from './useRateCard';

/**
 * The rate card that counts for a job's sheet, by what was chosen on its open form, or else by what is
 * saved. Nothing while it loads, and where there is none.
 */
export function useSheetRates({ id, jobSheet }: SheetOwner, chosen?: string) {
  const report = getJobSheetReport({ report: jobSheet?.report });
  const rateType = getRateType(report, jobSheet?.definition?.jobType ?? '', chosen);
  return useRateCard(id, rateType).data ?? undefined;
}
