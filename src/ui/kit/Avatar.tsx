import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { createTypographyStyle, theme } from '@/ui/theme';
import { palette } from '@/ui/theme/palette';
import { BaseText } from './BaseText';
import { P } from './P';

type AvatarProps = Omit<ComponentProps<typeof LinearGradient>, 'colors' | 'children'> & {
  /** The initials. */
  children?: string;
  size?: keyof typeof sizeStyles;
  colors?: { top: string; bottom: string };
  align?: keyof typeof alignStyles;
};

/** A round badge with somebody's initials, beside their name: a screen reader says only that. */
export function Avatar({
  children,
  size = 'small',
  colors = palette.avatar,
  align,
  style,
  ...gradient
}: AvatarProps) {
  return (
    <LinearGradient
      aria-hidden
      {...gradient}
      colors={[colors.top, colors.bottom]}
      style={[styles.badge, sizeStyles[size], align && alignStyles[align], style]}
    >
      {size === 'extraSmall' || size === 'smaller' ? (
        <P
          allowFontScaling={false}
          color="white"
          weight="600"
          size={size === 'smaller' ? 1 : 0}
          style={styles.smallText}
        >
          {children}
        </P>
      ) : (
        <BaseText color="white" base={styles[size]}>
          {children}
        </BaseText>
      )}
    </LinearGradient>
  );
}

const { tokens, avatar, heading } = theme;
const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: tokens.borderRadius[avatar.borderRadius],
  },
  // Android sets these small letters lower than the other platforms do.
  smallText: { marginTop: Platform.OS === 'android' ? -2 : 0 },
  small: createTypographyStyle(tokens, heading.heading3),
  large: createTypographyStyle(tokens, heading.heading2),
});
const sizeStyles = StyleSheet.create({
  extraSmall: { width: 24, height: 24 },
  smaller: { width: 38, height: 38 },
  small: { width: 46, height: 46 },
  large: { width: 70, height: 70 },
});
const alignStyles = StyleSheet.create({
  left: { alignSelf: 'flex-start' },
  right: { alignSelf: 'flex-end' },
  center: { alignSelf: 'center' },
});
