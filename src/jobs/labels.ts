import { jobTypeLabels } from '@/api/jobTypes';
import type { JobTag, JobType } from './job';
import { findTag } from './tags';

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
