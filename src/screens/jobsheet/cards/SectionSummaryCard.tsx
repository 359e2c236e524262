import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { boilerChecks } from '@/report/sheet/boilerChecks';
import type { SectionDefinition } from '@/report/sheet/definition';
import { getSectionFields, isGroup } from '@/report/sheet/fieldTree';
import { getItems, type Values } from '@/report/sheet/report';
import { getCardTitle, getFailedMessage } from '@/report/sheet/sectionMappings';
import { getSectionStatus, type SectionState, type SectionStatus } from '@/report/sheet/verdicts';
import { InvoiceGrossSummary } from '@/report/summary/CostSummaries';
import { SectionSummary } from '@/report/summary/SectionSummary';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import type { JobWithSheet } from '../useJobSheetData';
import { CardButton, JobSheetCard, LockIcon } from './JobSheetCard';
import { UnsavedNote } from './UnsavedNote';

/** What the card of a section gets. */
export type SectionCardProps = {
  job: JobWithSheet;
  section: SectionDefinition;
  /** What is saved of it. */
  values?: Values | null;
  state: SectionState;
  /** The sheet can't be changed any more. */
  isLocked: boolean;
  /** Opens the section's form: for the item with that key, or for a new one. */
  open(itemKey?: string): void;
};

const buttons: Partial<Record<SectionStatus, string>> = {
  'not-started': 'START',
  started: 'EDIT',
  complete: 'EDIT',
  failed: 'EDIT',
};
const marks = { complete: 'done', failed: 'wrong' } as const;

type Props = SectionCardProps & {
  /** The card is that of one item. */
  itemKey?: string;
  children?: ReactNode;
};

/** How far a section is, the way into its form, and below it what is saved. */
export function SectionSummaryCard({
  section,
  values,
  state,
  isLocked,
  open,
  itemKey,
  children,
}: Props) {
  const status = getSectionStatus(state, itemKey);
  const title = getCardTitle(section, values) ?? '';
  const button = buttons[status];
  return (
    <JobSheetCard
      testID={`${section.type}-summary`}
      title={title}
      mark={marks[status as keyof typeof marks]}
      message={status === 'failed' ? getFailedMessage(section, values) : undefined}
      action={
        isLocked ? (
          <LockIcon />
        ) : (
          button && (
            <CardButton title={button} label={`${button} ${title}`} onPress={() => open(itemKey)} />
          )
        )
      }
    >
      {children}
    </JobSheetCard>
  );
}

export const ChecksSummary = (card: SectionCardProps) => (
  <SectionSummaryCard {...card}>
    {card.values && <SectionSummary fields={boilerChecks} values={card.values} job={card.job} />}
  </SectionSummaryCard>
);

/** What is saved of a section, or of one of its items. */
export const DataCaptureSummary = (card: SectionCardProps & { itemKey?: string }) => (
  <SectionSummaryCard {...card}>
    {card.values && (
      <SectionSummary fields={getSectionFields(card.section)} values={card.values} job={card.job} />
    )}
  </SectionSummaryCard>
);

/** One card for each appliance, under one that adds the next. */
export function AppliancesSummary(card: SectionCardProps) {
  const add = <CardButton title="ADD" label="ADD Appliance" onPress={() => card.open()} />;
  return (
    <View style={styles.column}>
      <View>
        <JobSheetCard
          testID="appliances-summary"
          title="Appliances"
          action={card.isLocked ? <LockIcon /> : add}
        />
        <UnsavedNote {...card} />
      </View>
      {getItems(card.values).map((item) => (
        <View key={item.key}>
          <DataCaptureSummary {...card} values={item} itemKey={item.key} />
          <UnsavedNote {...card} itemKey={item.key} />
        </View>
      ))}
    </View>
  );
}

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

const styles = StyleSheet.create({
  column: { gap: theme.tokens.space[2] },
});
