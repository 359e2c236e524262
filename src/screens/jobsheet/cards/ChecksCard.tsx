import { boilerChecks } from '@/report/sheet/boilerChecks';
import { SectionSummary } from '@/report/summary/SectionSummary';
import { SectionCard, type SectionCardProps } from './SectionCard';

export const ChecksCard = (card: SectionCardProps) => (
  <SectionCard {...card}>
    {card.values && <SectionSummary fields={boilerChecks} values={card.values} job={card.job} />}
  </SectionCard>
);
