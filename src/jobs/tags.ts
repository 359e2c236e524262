import { tokens, type MessageColorKey, type TagMessageColorKey } from '@/ui/theme/tokens';
import type { JobTag } from './job';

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
