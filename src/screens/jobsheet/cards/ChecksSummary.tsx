import { boilerChecks } from '@/report/sheet/boilerChecks';
import { SectionSummary } from '@/report/summary/SectionSummary';
import { SectionSummaryCard, type SectionCardProps } from './SectionSummaryCard';

export const ChecksSummary = (card: SectionCardProps) => (
  <SectionSummaryCard {...card}>
    {card.values && <SectionSummary fields={boilerChecks} values={card.values} job={card.job} />}
  </SectionSummaryCard>
);
