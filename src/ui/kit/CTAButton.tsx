import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { createTypographyStyle, mapThemeValues, theme, type IconName } from '@/ui/theme';
import { BaseText } from './BaseText';
import { Icon } from './Icon';
import { Inline } from './Inline';
import { Spinner } from './Spinner';
import { Touchable } from './Touchable';

export type CTAVariant = keyof typeof theme.cta.variant;

type CTAButtonProps = ViewProps & {
  /** The label. */
  children?: ReactNode;
  onPress?: () => void;
  variant?: CTAVariant;
  width?: 'full' | 'inline';
  /** Turns a spinner in place of the label. The button stays pressable: its action decides what a second press does. */
  busy?: boolean;
  iconLeft?: IconName;
  iconRight?: IconName;
  border?: boolean;
  small?: boolean;
  rootStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function CTAButton({
  children,
  onPress,
  variant = 'primary',
  width = 'full',
  busy,
  iconLeft,
  iconRight,
  border,
  small,
  rootStyle,
  textStyle,
  accessibilityLabel,
  ...box
}: CTAButtonProps) {
  const { textColor } = theme.cta.variant[variant];
  const color = colors.message[textColor];

  return (
    <View {...box} style={[width === 'full' ? styles.full : styles.inline, box.style]}>
      <Touchable
        // Large enough by itself: a touch area beyond it would lie over the button above.
        noSlop={!small}
        onPress={onPress}
        // A busy button has no text of its own to be called by.
        aria-label={accessibilityLabel ?? (typeof children === 'string' ? children : undefined)}
        aria-busy={busy}
        style={[
          styles.button,
          fillStyles[variant],
          border && { borderWidth: 2, borderColor: color },
          small && styles.small,
          rootStyle,
        ]}
      >
        {busy ? (
          <View style={styles.spinner}>
            <Spinner color={textColor} />
          </View>
        ) : (
          <Inline align="center" spaceBetween={2}>
            {iconLeft && <Icon name={iconLeft} color={textColor} />}
            <BaseText align="center" base={[styles.label, { color }]} style={textStyle}>
              {children}
            </BaseText>
            {iconRight && <Icon name={iconRight} color={textColor} />}
          </Inline>
        )}
      </Touchable>
    </View>
  );
}

const { base, variant: variants } = theme.cta;
const { space, colors, borderRadius } = theme.tokens;
const label = createTypographyStyle(theme.tokens, base.text);

const styles = StyleSheet.create({
  full: { width: '100%' },
  inline: { alignItems: 'center' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space[base.paddingHorizontal],
    paddingVertical: space[base.paddingVertical],
    borderRadius: borderRadius[base.borderRadius],
  },
  small: {
    paddingHorizontal: space[base.paddingHorizontalSmall],
    paddingVertical: space[base.paddingVerticalSmall],
  },
  label: { ...label, flexShrink: 1 },
  spinner: { height: label.lineHeight, justifyContent: 'center' },
});
const fillStyles = StyleSheet.create(
  mapThemeValues(variants, ({ backgroundColor }) => ({
    backgroundColor: backgroundColor && colors.background[backgroundColor],
  })),
);
