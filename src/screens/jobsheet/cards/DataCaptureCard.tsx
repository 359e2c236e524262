import { getSectionFields } from '@/report/sheet/fieldTree';
import { SectionSummary } from '@/report/summary/SectionSummary';
import { SectionCard, type SectionCardProps } from './SectionCard';

/** What is saved of a section, or of one of its items. */
export const DataCaptureCard = (card: SectionCardProps & { itemKey?: string }) => (
  <SectionCard {...card}>
    {card.values && (
      <SectionSummary fields={getSectionFields(card.section)} values={card.values} job={card.job} />
    )}
  </SectionCard>
);
