import { memo } from 'react';
import { randomUUID } from '@/device/randomUUID';
import { ApplianceCard, getSafetyVerdict } from '@/report/section/ApplianceCard';
import type { OpenSection } from '@/report/section/openSectionForm';
import type { SectionDefinition } from '@/report/sheet/definition';
import { getSavedValues, readOnePageSection } from '@/report/sheet/onePageSection';
import { getItems, type Report, type Values } from '@/report/sheet/report';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Stack } from '@/ui/kit/Stack';
import type { MessageColorKey } from '@/ui/theme';
import { getSafetyGroup, SAFETY_COLORS } from '../summary/appliances';

type Props = {
  section: SectionDefinition;
  report: Report;
  recordType: string;
  onOpen(section: OpenSection): void;
};

/**
 * The appliances that a certificate is about, one or several, each with how safe it is. Drawn anew at each key
 * that is typed elsewhere on the form, twenty of them would slow down an older phone.
 */
export const Appliances = memo(function Appliances(props: Props) {
  const { section, report, recordType, onOpen } = props;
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
    if (!readOnePageSection(section, saved).hasValues) return add;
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
});

/** How an appliance's card tells whether it is safe, by the type of certificate. */
const verdicts: Record<string, (appliance: Values) => { text: string; color: MessageColorKey }> = {
  landlord_gas_safety: getSafetyVerdict,
  homeowner_gas_safety: getSafetyVerdict,
  boiler_service: getSafetyVerdict,
  gas_warning_notice({ classificationOfSafetyCategory: category }) {
    const text = category ? String(category) : 'Safety Category Undefined';
    const group = getSafetyGroup({ classificationOfSafetyCategory: text });
    return { text, color: SAFETY_COLORS[group] };
  },
};
