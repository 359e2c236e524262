import { getSectionFields, isGroup } from '@/report/sheet/fieldTree';
import { InvoiceSummary } from '@/report/summary/CostSummaries';
import { SectionSummary } from '@/report/summary/SectionSummary';
import { Stack } from '@/ui/kit/Stack';
import { SectionCard, type SectionCardProps } from './SectionCard';

/** What the job costs, and what the partner is going to pay. */
export const CostsCard = (card: SectionCardProps) => (
  <SectionCard {...card}>
    {card.values && (
      <Stack dividers spaceBetween={5}>
        <SectionSummary
          fields={getSectionFields(card.section).filter(
            (field) => !isGroup(field) && field.type !== 'hidden',
          )}
          values={card.values}
          job={card.job}
        />
        <InvoiceSummary values={card.values} job={card.job} />
      </Stack>
    )}
  </SectionCard>
);
