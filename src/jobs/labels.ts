import { jobTypeLabels } from '@/api/jobTypes';
import { tokens, type MessageColorKey, type TagMessageColorKey } from '@/ui/theme/tokens';
import type { JobTag, JobType } from './job';

export const findTag = (tags: JobTag[], name: string) => tags.find((tag) => tag.name === name);

export const checkTags = (tags: JobTag[], label: string) => tags.some((tag) => tag.label === label);

/** The partner's own number for the job. */
export const getJobReferenceId = (tags: JobTag[]) => findTag(tags, 'id')?.label.toUpperCase() ?? '';

const { message, tagMessage } = tokens.colors;

/** The text colour for a tag's style; the server may send styles that the theme doesn't know. */
export const getTagStyleKeyOrMessage = (style: string) =>
  (style in tagMessage || style in message ? style : 'grey') as
    | MessageColorKey
    | TagMessageColorKey;

const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

export const capitalizeAllWords = (text: string) => text.split(' ').map(capitalize).join(' ');

/** What a job card is headed with. */
export function getJobLabel(type: JobType | null | undefined, tags: JobTag[], isCallout = false) {
  const known = (jobTypeLabels as Record<string, string | undefined>)[type?.name || 'unknown'];
  if (known) return known;

  const tag = findTag(tags, 'type');
  if (tag) return capitalizeAllWords(tag.label);
  if (type?.group) return capitalize(type.group);
  // A callout's card already says "Callout".
  return isCallout ? undefined : 'Job';
}

const BOOKERS: Record<string, string | undefined> = {
  contact: 'Autobook',
  tradesperson: 'Me',
  partner: 'Agent',
};

export const getBookedBy = (bookedBy?: string | null) => BOOKERS[bookedBy ?? ''];
