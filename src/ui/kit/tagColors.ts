import { theme, type TagColorKey, type TagMessageColorKey } from '@/ui/theme';

const { tag, tagMessage } = theme.tokens.colors;

export function isTagStyle(name?: string | null): name is TagColorKey {
  return Object.hasOwn(tag, name ?? '');
}

export function isTagMessageStyle(name?: string | null): name is TagMessageColorKey {
  return Object.hasOwn(tagMessage, name ?? '');
}

/** For colour names that come from the server. */
export function getTagStyleKey(name?: string | null): TagColorKey {
  return isTagStyle(name) ? name : 'grey';
}
