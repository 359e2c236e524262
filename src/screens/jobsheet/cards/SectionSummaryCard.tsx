import type { ReactNode } from 'react';
import type { SectionDefinition } from '@/report/sheet/definition';
import type { Values } from '@/report/sheet/report';
import { getCardTitle, getFailedMessage } from '@/report/sheet/sectionMappings';
import { getSectionStatus, type SectionState, type SectionStatus } from '@/report/sheet/verdicts';
import type { JobWithSheet } from '../useJobSheetData';
import { CardButton, LockIcon, JobSheetCard } from './JobSheetCard';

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
