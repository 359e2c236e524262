/*
 * Gives three levels of heading over one `BaseText`, each with its role and level for screen
 * readers and a style from the theme. The caller's other props are spread last and so win: a
 * `role` of "none" replaces the heading role.
 */
import { StyleSheet, type TextProps } from 'react-native';
import { createTypographyStyle, mapThemeValues, theme, type MessageColorKey } from '@/ui/theme';
import { BaseText, type TextAlign } from './BaseText';

type HeadingProps = TextProps & {
  color?: MessageColorKey;
  align?: TextAlign;
  marginBottom?: number;
};

export function Heading1({ color = 'black', ...text }: HeadingProps) {
  return <BaseText role="heading" aria-level={1} base={styles.heading1} color={color} {...text} />;
}

/**
 * `style` joins the base here; the other two levels pass it on with the rest.
 */
export function Heading2({ color = 'black', style, ...text }: HeadingProps) {
  return (
    <BaseText
      role="heading"
      aria-level={2}
      base={[styles.heading2, style]}
      color={color}
      {...text}
    />
  );
}

type Heading3Props = HeadingProps & {
  /**
   * True gives a weight of 700 and 'normal' 400; without it the theme's weight stays.
   */
  bold?: boolean | 'normal';
  textTransform?: 'none' | 'capitalize' | 'uppercase' | 'lowercase';
};

export function Heading3({ color = 'black', bold, textTransform, ...text }: Heading3Props) {
  return (
    <BaseText
      role="heading"
      aria-level={3}
      base={[
        styles.heading3,
        bold && { fontWeight: bold === 'normal' ? '400' : '700' },
        { textTransform },
      ]}
      color={color}
      {...text}
    />
  );
}

/**
 * The names come from the entries of `theme.heading`, so the three used above must exist there.
 */
const styles = StyleSheet.create(
  mapThemeValues(theme.heading, (spec) => createTypographyStyle(theme.tokens, spec)),
);
