import { countSafetyTicks } from '@/report/sheet/jobOutcome';
import type { Values } from '@/report/sheet/report';
import type { SummaryRow } from '@/report/sheet/summaries';
import { SummaryRows } from '@/report/summary/SummaryRows';
import { SectionSummaryCard, type SectionCardProps } from './SectionSummaryCard';

export const JobOutcomeSummary = (card: SectionCardProps) => (
  <SectionSummaryCard {...card}>
    {card.values && <SummaryRows rows={toRows(card.values)} />}
  </SectionSummaryCard>
);

function toRows(values: Values) {
  const { serviceResult, problemDescription, necessaryRemedialWork, isThereAlternativeHeat } =
    values as Record<string, string | undefined>;
  const { done, all } = countSafetyTicks(values);

  const rows: SummaryRow[] = [];
  if (serviceResult) rows.push({ title: 'Safety status', text: serviceResult });
  if (problemDescription)
    rows.push({ title: 'Problem description', text: problemDescription, isLong: true });
  if (necessaryRemedialWork)
    rows.push({ title: 'Remedial action', text: necessaryRemedialWork, isLong: true });
  if (serviceResult !== 'SAFE')
    rows.push({
      title: 'GIUSP procedure checks',
      ...(done < all ? { text: `${done} / ${all}` } : { status: 'PASS' }),
    });
  if (isThereAlternativeHeat)
    rows.push({
      title: 'Customer has alternative source of heating',
      status: isThereAlternativeHeat === 'YES' ? 'PASS' : 'FAIL',
    });
  return rows;
}
