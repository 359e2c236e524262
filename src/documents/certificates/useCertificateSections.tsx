import type { ReactNode } from 'react';
import type { RecordDefinitionFragment } from '@/api/types';
import { useAppVersion } from '@/core/version/appVersion';
import { randomUUID } from '@/device/randomUUID';
import { ApplianceCard, getSafetyVerdict } from '@/report/section/ApplianceCard';
import { InPlaceSection } from '@/report/section/InPlaceSection';
import { UpdateRequired } from '@/report/section/SectionCard';
import { SectionSheet } from '@/report/section/SectionSheet';
import { useOpenSection } from '@/report/section/useOpenSection';
import {
  getSection,
  type SectionDefinition,
  type SheetDefinition,
} from '@/report/sheet/definition';
import { getItems, type Report, type Values } from '@/report/sheet/report';
import { getSavedValues, openReportSection, readReportSection } from '@/report/sheet/reportSection';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Stack } from '@/ui/kit/Stack';
import type { MessageColorKey } from '@/ui/theme';
import { TitledBlock } from './TitledBlock';

type Options = {
  definition?: RecordDefinitionFragment | null;
  recordType: string;
  report: Report;
  onSave(edit: (report: Report) => Report): void;
  /** Where the phone keeps an open section. */
  keptAs: string;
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
  keptAs,
}: Options) {
  const { isAppVersionCompatible } = useAppVersion();
  const [opened, open, close] = useOpenSection(keptAs);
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
        const values = openReportSection(section, getSavedValues(report, section.name), '');
        const { answered, questions } = readReportSection(section, values);
        return (
          <ActionCard
            title="Questions Answered"
            label={`${answered}/${questions}`}
            icon="arrowRight"
            onPress={() => open({ name: section.name })}
            testID="questions-answered"
          />
        );
      },
    ),
    sheet: openedSection && (
      <SectionSheet
        opened={opened}
        section={openedSection}
        report={report}
        onSave={onSave}
        onClose={close}
        keptAs={keptAs}
      />
    ),
  };
}

type Draw = (section: SectionDefinition) => ReactNode;

type AppliancesProps = Pick<Options, 'recordType' | 'report'> & {
  section: SectionDefinition;
  onOpen: ReturnType<typeof useOpenSection>[1];
};

function Appliances({ section, report, recordType, onOpen }: AppliancesProps) {
  const { name, config } = section;
  const toVerdict = verdicts[recordType];
  const add = (
    <ActionCard
      label="Add Appliance"
      icon="plus"
      color="action"
      onPress={() => onOpen({ name, itemKey: config?.many ? randomUUID() : undefined })}
      testID="add-appliance-button"
    />
  );
  const saved = getSavedValues(report, name);
  if (!config?.many) {
    if (!readReportSection(section, saved).hasValues) return add;
    return (
      <ApplianceCard
        appliance={saved}
        verdict={toVerdict?.(saved)}
        onPress={() => onOpen({ name })}
      />
    );
  }
  const appliances = getItems(saved);
  return (
    <Stack dividers>
      <ActionCard title="Number of Appliances" label={`${appliances.length}`} />
      {appliances.map((appliance, index) => (
        <ApplianceCard
          key={appliance.key}
          index={index}
          appliance={appliance}
          verdict={toVerdict?.(appliance)}
          onPress={() => onOpen({ name, itemKey: appliance.key })}
        />
      ))}
      {add}
    </Stack>
  );
}

const classColors: Record<string, MessageColorKey> = {
  'At risk (turned off)': 'warning',
  'At risk (further assessment required)': 'warning',
  'Immediately Dangerous': 'error',
};

/** How an appliance's card tells whether it is safe, by the type of certificate. */
const verdicts: Record<string, (appliance: Values) => { text: string; color: MessageColorKey }> = {
  landlord_gas_safety: getSafetyVerdict,
  homeowner_gas_safety: getSafetyVerdict,
  boiler_service: getSafetyVerdict,
  gas_warning_notice({ classificationOfSafetyCategory: category }) {
    const text = category ? String(category) : 'Safety Category Undefined';
    return { text, color: classColors[text] ?? 'dark' };
  },
};
