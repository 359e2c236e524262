import type { Rule, SectionDefinition } from './definition';
import { setSection, type Report, type Values } from './report';

type Photo = { url: string; description?: string };

/** Changes elsewhere in the report that follow from a section's answers. */
const changes: Record<string, (report: Report, args: Rule['args']) => Report> = {
  /** Help by phone has a price of its own, without labour or parts. Else the rate stays that was chosen. */
  setRateType(report, { choices }) {
    const isFixedByPhone = report.sections.fault?.resolvedByPhone === 'YES';
    if (isFixedByPhone && choices?.includes('phone_fix'))
      return setSection(report, 'job-costs', { rateType: 'phone_fix' });
    const costs = report.sections['job-costs'];
    const isChosen = costs?.rateType && costs.rateType !== 'phone_fix';
    return isChosen ? report : setSection(report, 'job-costs', { ...costs, rateType: 'normal' });
  },
};

const deletesPhotos = ({ rule }: Rule) => rule === 'deleteRemovedPhotos';

export const runEffects = (report: Report, { effects }: SectionDefinition) =>
  (effects ?? []).reduce(
    (changed, { rule, args }) => changes[rule]?.(changed, args) ?? changed,
    report,
  );

/** Whether the job turned out to be help by phone since costs were opened: it has no room for labour or parts. */
export const areCostsOutdated = ({ sections }: Report, opened: Values) =>
  sections['job-costs']?.rateType === 'phone_fix' && opened.rateType !== 'phone_fix';

/** Whether labour or parts go with a change, stored or only typed: help by phone has no room for them. */
export function dropsCosts(before: Report, now: Report, typed: Values[]) {
  const [old, costs] = [before, now].map(({ sections }) => sections['job-costs'] ?? {});
  if (costs.rateType !== 'phone_fix' || hasRows(costs)) return false;
  return hasRows(old) || (old.rateType !== 'phone_fix' && typed.some(hasRows));
}

const hasRows = ({ labour, parts }: Values) =>
  [labour, parts].some((rows) => Array.isArray(rows) && rows.length > 0);

/** Those that this version of the app can't run. */
export const getUnknownEffects = ({ effects }: SectionDefinition) =>
  (effects ?? []).filter((effect) => !changes[effect.rule] && !deletesPhotos(effect));

/** The addresses of photos that a saved section no longer lists, and how many it has left. */
export function getRemovedPhotos(
  { name, effects }: SectionDefinition,
  before: Report,
  now: Report,
) {
  const field = effects?.find(deletesPhotos)?.args.photoField ?? '';
  const photosIn = ({ sections }: Report) => (sections[name]?.[field] ?? []) as Photo[];
  const left = new Set(photosIn(now).map(({ url }) => url));
  const removed = photosIn(before).filter(({ url }) => !left.has(url));
  return { addresses: removed.map(({ url }) => url), remaining: photosIn(now).length };
}
