import type { MessageColorKey } from '@/ui/theme';

/** In the order in which a certificate counts them. */
const SAFETY_GROUPS = ['notSafe', 'atRisk', 'safe', 'unknown'] as const;
type SafetyGroup = (typeof SAFETY_GROUPS)[number];

export const SAFETY_COLORS: Record<SafetyGroup, MessageColorKey> = {
  notSafe: 'error',
  atRisk: 'warning',
  safe: 'success',
  unknown: 'dark',
};

/** For whom the colours say nothing. */
const SAFETY_WORDS: Record<SafetyGroup, string> = {
  notSafe: 'not safe',
  atRisk: 'at risk',
  safe: 'safe',
  unknown: 'unknown',
};

type Appliance = { applianceSafe?: string; classificationOfSafetyCategory?: string };
type AppliancesSection = Appliance & { isMany?: boolean; items?: Appliance[] | null };

const CLASSIFICATIONS: Record<string, SafetyGroup | undefined> = {
  'Immediately Dangerous': 'notSafe',
  'At risk (further assessment required)': 'atRisk',
  'At risk (turned off)': 'atRisk',
};

export function getSafetyGroup({
  applianceSafe,
  classificationOfSafetyCategory = '',
}: Appliance): SafetyGroup {
  if (applianceSafe === 'YES') return 'safe';
  if (applianceSafe === 'NO') return 'notSafe';
  return CLASSIFICATIONS[classificationOfSafetyCategory] ?? 'unknown';
}

/** How many of a certificate's appliances are safe, at risk and so on; only what there is. */
export function groupAppliancesBySafety(
  report?: {
    sections?: { appliances?: AppliancesSection | null } | null;
  } | null,
) {
  const section = report?.sections?.appliances;
  if (!section) return [];
  // Some certificates are about one appliance, which then is the section itself.
  const appliances = section.items ?? (section.isMany ? [] : [section]);
  const groups = appliances.map(getSafetyGroup);
  return SAFETY_GROUPS.map((group) => {
    const count = groups.filter((each) => each === group).length;
    return { group, count, name: `${count} ${SAFETY_WORDS[group]}` };
  }).filter(({ count }) => count > 0);
}
