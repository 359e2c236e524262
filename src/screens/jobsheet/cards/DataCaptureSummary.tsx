import { getSectionFields } from '@/report/sheet/fieldTree';
import { SectionSummary } from '@/report/summary/SectionSummary';
import { SectionSummaryCard, type SectionCardProps } from './SectionSummaryCard';

/** What is saved of a section, or of one of its items. */
export const DataCaptureSummary = (card: SectionCardProps & { itemKey?: string }) => (
  <SectionSummaryCard {...card}>
    {card.values && (
      <SectionSummary fields={getSectionFields(card.section)} values={card.values} job={card.job} />
    )}
  </SectionSummaryCard>
);
