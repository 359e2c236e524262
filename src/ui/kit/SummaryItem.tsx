import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { createTypographyStyle, theme, type IconName, type MessageColorKey } from '@/ui/theme';
import { BaseText } from './BaseText';
import { Icon } from './Icon';
import { Inline } from './Inline';
import { Stack } from './Stack';

type SummaryLabelProps = {
  children?: ReactNode;
  color?: MessageColorKey;
  textTransform?: 'none' | 'capitalize' | 'uppercase' | 'lowercase';
  semiBold?: boolean;
  style?: StyleProp<TextStyle>;
  testID?: string;
};

/** The small capitals over a value. */
export function SummaryLabel({ textTransform, semiBold, style, ...text }: SummaryLabelProps) {
  return (
    <BaseText
      base={[styles.label, textTransform && { textTransform }, semiBold && styles.semiBold]}
      style={style}
      {...text}
    />
  );
}

type SummaryItemProps = {
  label: string;
  /** The value. */
  children?: ReactNode;
  color?: MessageColorKey;
  textTransform?: SummaryLabelProps['textTransform'];
  semiBoldLabel?: boolean;
  customTitleStyles?: StyleProp<TextStyle>;
  labelTestID?: string;
  iconRight?: IconName;
  style?: StyleProp<ViewStyle>;
  flex?: 'flexibile' | 'inflexible';
};

/** A small label over a value, the unit of detail cards. */
export function SummaryItem({
  label,
  children,
  color,
  textTransform,
  semiBoldLabel,
  customTitleStyles,
  labelTestID,
  iconRight,
  style,
  flex,
}: SummaryItemProps) {
  return (
    <Inline
      spreadItems
      spaceBetween={iconRight && 2}
      style={[styles.item, style, flex && { flex: flex === 'flexibile' ? 1 : 0 }]}
    >
      <Stack style={styles.value}>
        <SummaryLabel
          testID={labelTestID}
          color={color}
          textTransform={textTransform}
          semiBold={semiBoldLabel}
          style={customTitleStyles}
        >
          {label}
        </SummaryLabel>
        {children}
      </Stack>
      <View style={styles.icon}>{iconRight && <Icon name={iconRight} color="action" />}</View>
    </Inline>
  );
}

const styles = StyleSheet.create({
  label: createTypographyStyle(theme.tokens, theme.summaryItem.labelText),
  semiBold: { fontWeight: '500' },
  // Beside another one, its text takes a second line where the row is full.
  item: { flexShrink: 1 },
  value: { flexShrink: 1 },
  icon: { justifyContent: 'center' },
});
