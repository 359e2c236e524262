import { useState, type ComponentType } from 'react';
import { ActionList, type ActionListItem } from '@/ui/kit/ActionList';
import { DurationAndStartTimeModal } from '../durations/DurationAndStartTimeModal';
import type { DurationFormMode } from '../durations/durationForm';
import { jobActions, type JobActionName } from '../jobActions';
import type { JobView } from '../jobView';
import { CallActionSheet, SMSActionSheet, type JobSheetProps } from './ContactSheets';
import { useJobActions, type SheetName } from './useJobActions';

type Props = Omit<Parameters<typeof ActionList>[0], 'actions'> & {
  view: JobView;
  /** In the order in which they are offered; at least one. */
  actions: JobActionName[];
  /** Where a surface says it in other words. */
  labels?: { [Name in JobActionName]?: string };
  look?: Pick<ActionListItem, 'color' | 'labelColor' | 'labelWeightLight' | 'height' | 'width'>;
  appointmentId?: string;
  noAccessCallAttempts?: number;
  /** The job was declined or deleted: who shows only this job goes back. */
  onRemoved?(): void;
};

/** The buttons of one job on any surface, with the sheets behind them. */
export function JobActionList({
  view,
  actions,
  labels = {},
  look = {},
  appointmentId,
  noAccessCallAttempts,
  onRemoved,
  ...list
}: Props) {
  // A sheet is there from its first opening on: most cards of a list never open one.
  const [sheets, setSheets] = useState<{ [Name in SheetName]?: boolean }>({});
  const show = (name: SheetName, isVisible: boolean) =>
    setSheets((before) => ({ ...before, [name]: isVisible }));

  const doing = useJobActions(view, {
    appointmentId,
    noAccessCallAttempts,
    onRemoved,
    openSheet: (name) => show(name, true),
  });
  const toItem = (name: JobActionName): ActionListItem => {
    const { label, icon, testID, color = 'action' } = jobActions[name];
    return {
      icon,
      testID,
      ...look,
      label: labels[name] ?? label,
      // Deleting looks dangerous everywhere.
      color: name === 'Delete' ? color : (look.color ?? color),
      ...doing[name],
    };
  };

  return (
    <>
      <ActionList {...list} actions={actions.map(toItem)} />
      {(Object.keys(sheets) as SheetName[]).map((name) => {
        const Sheet = SHEETS[name];
        const isVisible = Boolean(sheets[name]);
        return (
          <Sheet key={name} view={view} isVisible={isVisible} dismiss={() => show(name, false)} />
        );
      })}
    </>
  );
}

const durationSheet = (mode: DurationFormMode) =>
  function DurationSheet(sheet: JobSheetProps) {
    return <DurationAndStartTimeModal mode={mode} {...sheet} />;
  };

const SHEETS: Record<SheetName, ComponentType<JobSheetProps>> = {
  Call: CallActionSheet,
  SMS: SMSActionSheet,
  DurationAndStart: durationSheet('duration-and-start-time'),
  StartTime: durationSheet('start-time'),
  Duration: durationSheet('duration'),
};
