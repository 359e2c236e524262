import type { ReactNode } from 'react';
import type { RecordDefinitionFragment } from '@/api/types';
import { useAppVersion } from '@/core/version/appVersion';
import { UpdateRequired } from '@/report/section/AddInfoCard';
import { InPlaceSection } from '@/report/section/InPlaceSection';
import type { OpenSection } from '@/report/section/openSectionForm';
import { SectionModal } from '@/report/section/SectionModal';
import {
  getSection,
  type SectionDefinition,
  type SheetDefinition,
} from '@/report/sheet/definition';
import {
  getSavedValues,
  openOnePageSection,
  readOnePageSection,
} from '@/report/sheet/onePageSection';
import type { Report } from '@/report/sheet/report';
import { ActionCard } from '@/ui/kit/ActionCard';
import { P, Strong } from '@/ui/kit/P';
import { Appliances } from './Appliances';
import { TitledBlock } from './TitledBlock';

type Options = {
  definition?: RecordDefinitionFragment | null;
  recordType: string;
  report: Report;
  onSave(edit: (report: Report) => Report): void;
  opened?: OpenSection;
  /** Opens a section, or with nothing closes it. */
  onOpen(section?: OpenSection): void;
};

/**
 * What a type of certificate asks besides the usual: the blocks by their names, each only where the
 * definition has it, and the sheet in which one is open.
 */
export function useCertificateSections({
  definition,
  recordType,
  report,
  onSave,
  opened,
  onOpen: open,
}: Options) {
  const { isAppVersionCompatible } = useAppVersion();
  const find = (name: string) => getSection(definition as SheetDefinition | undefined, name);

  const draw = (name: string, toTitle: (title?: string | null) => string, content: Draw) => {
    const section = find(name);
    if (!section) return null;
    const isKnown = isAppVersionCompatible({ minAppVersion: definition?.minAppVersion });
    return (
      <TitledBlock title={toTitle(section.title)} testID={`${name}-group`}>
        {isKnown ? content(section) : <UpdateRequired />}
      </TitledBlock>
    );
  };

  const openedSection = opened && find(opened.name);
  return {
    appliances: draw(
      'appliances',
      () => 'Appliances and Inspections',
      (section) => (
        <Appliances section={section} report={report} recordType={recordType} onOpen={open} />
      ),
    ),
    riddor: draw(
      'riddor',
      (title) => title ?? 'RIDDOR',
      (section) => <InPlaceSection section={section} report={report} onSave={onSave} />,
    ),
    checks: draw(
      'checks',
      (title) => title ?? 'Checks',
      (section) => {
        const values = openOnePageSection(section, getSavedValues(report, section.name), '');
        const { answered, questions } = readOnePageSection(section, values);
        return (
          <ActionCard
            title="Questions Answered"
            label={
              <P testID="questions-answered-value">
                <Strong>{`${answered}/${questions}`}</Strong>
              </P>
            }
            icon="arrowRight"
            onPress={() => open({ name: section.name })}
            testID="questions-answered"
          />
        );
      },
    ),
    sheet: openedSection && (
      <SectionModal
        opened={opened}
        section={openedSection}
        report={report}
        onSave={onSave}
        onOpen={open}
      />
    ),
  };
}

type Draw = (section: SectionDefinition) => ReactNode;
