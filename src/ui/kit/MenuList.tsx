import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { createTypographyStyle, theme, type IconName, type MessageColorKey } from '@/ui/theme';
import { BaseText } from './BaseText';
import { Icon, type IconColorKey } from './Icon';
import { Inline } from './Inline';
import { P } from './P';
import { isNullOrUndefined } from './predicates';
import { PressableOpacity } from './PressableOpacity';
import { Stack } from './Stack';

type MenuListProps = {
  children?: ReactNode;
  /** A colour, not a key of the theme. */
  color?: string;
  removeBorderRadius?: boolean;
  removeShadow?: boolean;
};

/** A box of rows that lead somewhere or switch something. */
export function MenuList({
  children,
  color = 'white',
  removeBorderRadius,
  removeShadow,
}: MenuListProps) {
  return (
    <View
      style={[
        { backgroundColor: color },
        !removeBorderRadius && styles.rounded,
        !removeShadow && styles.shadow,
      ]}
    >
      <Stack dividers>{children}</Stack>
    </View>
  );
}

type MenuItemProps = {
  /** The label. */
  children?: ReactNode;
  onPress?: () => void;
  testID?: string;
  /** Shown at the right. */
  value?: string | number;
  iconLeft?: IconName;
  iconWidth?: number;
  iconHeight?: number;
  iconLeftColor?: MessageColorKey;
  iconRight?: IconName;
  iconRightWidth?: number;
  iconRightColor?: MessageColorKey;
  iconRightOuterColor?: IconColorKey;
  iconRightInnerColor?: IconColorKey;
};

MenuList.Item = function MenuItem({
  children,
  onPress,
  testID,
  value,
  iconLeft,
  iconWidth,
  iconHeight,
  iconLeftColor = 'dark',
  iconRight,
  iconRightWidth,
  iconRightColor = 'mid',
  iconRightOuterColor,
  iconRightInnerColor,
}: MenuItemProps) {
  const hasValue = !isNullOrUndefined(value);
  const name = hasValue ? `${children}, ${value}` : children;

  return (
    <PressableOpacity
      testID={testID}
      onPress={onPress}
      disabled={!onPress}
      aria-label={typeof children === 'string' ? String(name) : undefined}
    >
      <Inline spreadItems align="center" spaceBetween={2} style={styles.row}>
        <Inline align="center" spaceBetween={2} style={styles.label}>
          {iconLeft && (
            <Icon name={iconLeft} color={iconLeftColor} width={iconWidth} height={iconHeight} />
          )}
          <View style={styles.labelText}>
            <P color="black">{children}</P>
          </View>
        </Inline>
        <Inline align="center" spaceBetween={2} style={styles.end}>
          {hasValue && (
            <BaseText allowFontScaling base={styles.value}>
              {value}
            </BaseText>
          )}
          {iconRight && (
            <Icon
              name={iconRight}
              color={iconRightColor}
              width={iconRightWidth}
              outerColor={iconRightOuterColor}
              innerColor={iconRightInnerColor}
            />
          )}
        </Inline>
      </Inline>
    </PressableOpacity>
  );
};

const { space, colors, borderRadius, elevation } = theme.tokens;
const { menuList } = theme;
const styles = StyleSheet.create({
  rounded: { borderRadius: borderRadius[menuList.borderRadius] },
  shadow: { ...elevation.shadow, shadowColor: colors.background.black },
  row: { padding: space[menuList.padding] },
  label: { flex: 1 },
  labelText: { flexShrink: 1 },
  end: { maxWidth: '60%' },
  value: {
    ...createTypographyStyle(theme.tokens, menuList.valueText),
    flexShrink: 1,
    minWidth: 0,
    textAlign: 'right',
  },
});
