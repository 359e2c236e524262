import { StyleSheet } from 'react-native';
import { mapThemeValues, theme, type MessageColorKey, type TagMessageColorKey } from '@/ui/theme';

const { message, tagMessage, background } = theme.tokens.colors;
const toTextColor = (color: string) => ({ color });

export const messageColorStyles = StyleSheet.create(mapThemeValues(message, toTextColor));
export const backgroundColorStyles = StyleSheet.create(
  mapThemeValues(background, (backgroundColor) => ({ backgroundColor })),
);

/** Body texts know the tags' colours too, and prefer them where a name stands for both. */
export type TextColorKey = MessageColorKey | TagMessageColorKey;
export const textColorStyles = StyleSheet.create({
  ...mapThemeValues(message, toTextColor),
  ...mapThemeValues(tagMessage, toTextColor),
  // The tags' own are for tiles: letters would fade in them.
  amber: toTextColor(message.amber),
  green: toTextColor(message.green),
});

/** A key of one colour table, or any colour as the platform takes it. */
export type AnyColor<Key extends string> = Key | (string & {});

export function toColor(table: Record<string, string>, color: string) {
  return table[color] ?? color;
}
