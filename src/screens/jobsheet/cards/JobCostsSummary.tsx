import { getSectionFields, isGroup } from '@/report/sheet/fieldTree';
import { InvoiceGrossSummary } from '@/report/summary/CostSummaries';
import { SectionSummary } from '@/report/summary/SectionSummary';
import { Stack } from '@/ui/kit/Stack';
import { SectionSummaryCard, type SectionCardProps } from './SectionSummaryCard';

/** What the job costs, and what the partner is going to pay. */
export const JobCostsSummary = (card: SectionCardProps) => (
  <SectionSummaryCard {...card}>
    {card.values && (
      <Stack dividers spaceBetween={5}>
        <SectionSummary
          fields={getSectionFields(card.section).filter(
            (field) => !isGroup(field) && field.type !== 'hidden',
          )}
          values={card.values}
          job={card.job}
        />
        <InvoiceGrossSummary values={card.values} job={card.job} />
      </Stack>
    )}
  </SectionSummaryCard>
);
