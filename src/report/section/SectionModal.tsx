import { useLayoutEffect, useState, type ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { leavingQuestion } from '@/core/navigation/useGoBackConfirmation';
import { useUpdatingRef } from '@/core/react/hooks';
import { saysYes, type Question } from '@/core/writes/saysYes';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { PageSheet } from '@/ui/frame/PageSheet';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Margin } from '@/ui/kit/layout';
import type { Form } from '../fields/form';
import { SectionErrorBoundary } from '../fields/SectionErrorBoundary';
import { passes } from '../fields/useForm';
import type { SectionDefinition } from '../sheet/definition';
import { deleteOnePageItem, getSavedValues, saveOnePageSection } from '../sheet/onePageSection';
import type { Report } from '../sheet/report';
import { getSectionTitle } from '../sheet/sectionMappings';
import {
  openSectionForm,
  readOpenSection,
  toSectionQuestion,
  type OpenSection,
} from './openSectionForm';
import { SectionBuilder } from './SectionBuilder';

type Props = {
  opened: OpenSection;
  section: SectionDefinition;
  report: Report;
  /** Gets what saving or deleting does to a report: whichever is the latest then. */
  onSave(edit: (report: Report) => Report): void;
  /** Hears what is typed, and nothing once it closes. */
  onOpen(section?: OpenSection): void;
  /** In place of the section's rows. */
  children?(form: Form): ReactNode;
};

const deletion: Question = {
  title: 'Are you sure you want to delete this item?',
  message: 'You cannot undo this',
  no: 'Cancel',
  yes: 'Yes',
  isFinal: true,
};

/**
 * The one way to edit a section of a report: on a copy, which "Save" puts back, also while answers are
 * missing or wrong.
 */
export function SectionModal({ opened, section, report, onSave, onOpen, children }: Props) {
  const { name, itemKey } = opened;
  const saved = getSavedValues(report, name, itemKey);
  const [{ form, read, isChanged }] = useState(() => openSectionForm(section, report, opened));
  const close = () => onOpen();
  const latest = useUpdatingRef(onOpen);
  useLayoutEffect(() => {
    const tell = () => latest.current(read());
    // After a restart it is the same one.
    tell();
    // It ends before the fields leave the closing form.
    return form.subscribe(tell);
  }, [form, latest, read]);

  const [leave] = useAsyncAction(async () => {
    if (!isChanged() || (await saysYes(leavingQuestion))) close();
  });

  const [save] = useAsyncAction(async () => {
    Keyboard.dismiss();
    // What is typed into a search but not chosen.
    if (!passes(form, section.fields ?? [])) return;
    const written = read();
    const replaced = readOpenSection(section, report, written).clashes ?? [];
    if (replaced.length > 0 && !(await saysYes(toSectionQuestion(section, new Set(replaced)))))
      return;
    onSave((latest) => {
      const { values } = readOpenSection(section, latest, written);
      return saveOnePageSection(latest, section, { values, itemKey });
    });
    close();
  });

  const [remove] = useAsyncAction(async () => {
    if (!(await saysYes(deletion))) return;
    onSave((latest) => deleteOnePageItem(latest, name, itemKey!));
    close();
  });

  return (
    <PageSheet
      title={getSectionTitle(section)}
      onClose={leave}
      action={{ title: 'Save', onPress: save }}
      testID="report-section-modal"
      scrollTestID="report-section-content"
    >
      <SectionErrorBoundary message="Something went wrong. Close the section and try again.">
        {children ? children(form) : <SectionBuilder form={form} section={section} />}
      </SectionErrorBoundary>
      {itemKey && 'key' in saved && (
        <Margin top={4} bottom={6}>
          <ActionCard label="Delete Item" icon="trash" color="error" onPress={remove} />
        </Margin>
      )}
    </PageSheet>
  );
}
