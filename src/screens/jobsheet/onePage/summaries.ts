import type { CardSummary } from '@/report/section/AddInfoCard';
import type { SectionDefinition } from '@/report/sheet/definition';
import { readOnePageSection, type Signature } from '@/report/sheet/onePageSection';
import type { Values } from '@/report/sheet/report';

const SECTION_SUMMARY_MAP: Record<'Complete' | 'Incomplete' | 'Tap to Add', CardSummary> = {
  Complete: { text: 'Complete', icon: 'tickCircle', color: 'success' },
  Incomplete: { text: 'Incomplete', icon: 'warning', color: 'warning' },
  'Tap to Add': { text: 'Tap to Add', color: 'dark' },
};

type Summarise = (values: Values, usual: CardSummary) => CardSummary;

/** Cards that say more than how far their section is filled in, by its name. */
const special: Record<string, Summarise> = {
  'job-report'({ systemStatus }, usual) {
    const isDangerous = systemStatus === 'Immediately dangerous';
    if (!systemStatus || (isDangerous && usual !== SECTION_SUMMARY_MAP.Complete)) return usual;
    return {
      text: String(systemStatus),
      color: systemStatus === 'System OK' ? 'green' : 'error',
    };
  },
  'fixed-price-repair'({ isFixedPriceRepairRequired, applianceBeyondRepair }, usual) {
    if (usual !== SECTION_SUMMARY_MAP.Complete) return usual;
    return [isFixedPriceRepairRequired, applianceBeyondRepair].includes('YES')
      ? { text: 'Yes', color: 'error' }
      : { text: 'Not necessary', color: 'green' };
  },
  'customer-signature'({ signature, responsiblePersonName }) {
    const isSigned = Boolean((signature as Signature | undefined)?.signatureDate);
    return isSigned && responsiblePersonName
      ? SECTION_SUMMARY_MAP.Complete
      : SECTION_SUMMARY_MAP.Incomplete;
  },
};

/** What a section's card says of it. Job costs show their sum instead, once there is one. */
export function summariseSection(section: SectionDefinition, values: Values): CardSummary {
  const usual = SECTION_SUMMARY_MAP[readOnePageSection(section, values).summary];
  return special[section.name]?.(values, usual) ?? usual;
}
