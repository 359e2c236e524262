import { boilerChecksCount, countCompletedFields } from './boilerChecks';
import { findLabourProblem, getValidFields } from './checks';
import type { SectionDefinition } from './definition';
import type { Values } from './report';

type SectionKind = {
  /** The title of its form, where the definition gives none. */
  friendlyName?: string;
  /** Its card has the definition's title, too. */
  hasOwnTitle?: boolean;
  /** How much of it is done, for its card. */
  count?(values: Values, section: SectionDefinition): { done: number; all: number };
  /** What its card asks for when something is wrong or missing. */
  ifFailed?: string;
};

const countFields: SectionKind['count'] = (values, section) => {
  const { valid, applicable } = getValidFields(values, section);
  return { done: valid.length, all: applicable.length };
};

/** By the `type` of a section. One of another type isn't shown, and keeps what is saved. */
const sectionMappings = {
  'travel-to-job': { friendlyName: 'Travel to the Job' },
  'boiler-system-information': {
    friendlyName: 'System Information',
    ifFailed: 'Please complete all sections',
  },
  'boiler-checks': {
    friendlyName: 'Checks',
    count: (values) => ({ done: countCompletedFields(values), all: boilerChecksCount }),
    ifFailed: 'Please complete all checks',
  },
  'boiler-job-outcome': { friendlyName: 'Job Outcome' },
  'boiler-customer-signature': { friendlyName: 'Customer Signature' },
  'repairs-job-costs': {
    friendlyName: 'Job Costs',
    hasOwnTitle: true,
    ifFailed: 'Please complete all fields',
  },
  'data-capture': {
    hasOwnTitle: true,
    count: countFields,
    ifFailed: 'Please complete all fields',
  },
  'photo-upload': { friendlyName: 'Photos' },
  appliances: {
    friendlyName: 'Add Appliance',
    hasOwnTitle: true,
    count: countFields,
    ifFailed: 'Please complete all fields',
  },
} satisfies Record<string, SectionKind>;

export type SectionType = keyof typeof sectionMappings;

export const isKnownType = (type: string): type is SectionType =>
  Object.hasOwn(sectionMappings, type);

const kindOf = (type: string): SectionKind => (isKnownType(type) ? sectionMappings[type] : {});

/** Of a section's form. */
export const getSectionTitle = ({ title, type, name }: SectionDefinition) =>
  title || kindOf(type).friendlyName || toWords(name);

/** "further-work" as "Further work". */
const toWords = (name: string) =>
  name.charAt(0).toUpperCase() + name.slice(1).replaceAll(/[-_]/g, ' ');

/** Of a section's card, or an item's: with how much is done, once something is saved. */
export function getCardTitle(section: SectionDefinition, saved?: Values | null) {
  const { friendlyName, hasOwnTitle, count } = kindOf(section.type);
  const title = hasOwnTitle ? getSectionTitle(section) : friendlyName;
  if (!saved || !count || section.config?.countFieldsOnSummary === false) return title;
  const { done, all } = count(saved, section);
  return `${title} (${done} / ${all})`;
}

export const getFailedMessage = (section: SectionDefinition, saved?: Values | null) =>
  findLabourProblem(section, saved) ?? kindOf(section.type).ifFailed;
