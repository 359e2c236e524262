import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { theme, type IconName, type MessageColorKey } from '@/ui/theme';
import { RequiredMark } from './FieldRow';
import { Icon } from './Icon';
import { Inline } from './Inline';
import { Label } from './Label';
import { Margin } from './layout';
import { P } from './P';
import { Spinner } from './Spinner';
import { SummaryItem } from './SummaryItem';
import { Touchable } from './Touchable';

type ActionCardProps = {
  label?: ReactNode;
  /** In small capitals above the value. */
  title?: string;
  /** Stands in for a label that is not there yet. */
  placeholder?: string;
  placeholderColor?: MessageColorKey;
  onPress?: () => void;
  disabled?: boolean;
  isBusy?: boolean;
  leftIcon?: IconName;
  leftIconColor?: MessageColorKey;
  leftIconHeight?: number;
  /** At the right; it invites a press, so it shows only when there is one. */
  icon?: IconName;
  rightIconColor?: MessageColorKey;
  iconHeight?: number;
  rightIconWidth?: number;
  rightIconMarginLeft?: number;
  color?: MessageColorKey;
  backgroundColor?: MessageColorKey;
  boldLabel?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  titleColor?: MessageColorKey;
  titleStyle?: StyleProp<TextStyle>;
  mandatory?: boolean;
  /** A block of actions under the row. */
  actionList?: ReactNode;
  applyBorderRadiusTop?: boolean;
  applyBorderRadiusBottom?: boolean;
  testID?: string;
};

/** The row that forms and details are made of: a value under its title, and what a press does. */
export function ActionCard({
  label,
  title,
  placeholder,
  placeholderColor = 'dark',
  onPress,
  disabled,
  isBusy,
  leftIcon,
  leftIconHeight,
  icon,
  iconHeight,
  rightIconWidth,
  rightIconMarginLeft,
  color,
  leftIconColor = color ?? 'action',
  rightIconColor = color ?? 'action',
  backgroundColor = 'white',
  boldLabel,
  labelStyle,
  titleColor,
  titleStyle,
  mandatory,
  actionList,
  applyBorderRadiusTop,
  applyBorderRadiusBottom,
  testID = typeof label === 'string' ? `${label}-action-card` : undefined,
}: ActionCardProps) {
  const isPressable = Boolean(onPress) && !disabled;
  const rightIcon = isPressable ? icon : undefined;
  return (
    <View
      style={[
        { backgroundColor: colors.message[backgroundColor] },
        applyBorderRadiusTop && styles.roundTop,
        applyBorderRadiusBottom && styles.roundBottom,
      ]}
    >
      <Touchable
        noSlop
        role={onPress ? 'button' : 'none'}
        // What names it is hidden while it is busy.
        aria-label={isBusy && typeof label === 'string' ? label : undefined}
        aria-busy={isBusy}
        testID={testID}
        onPress={onPress}
        disabled={!isPressable || isBusy}
        style={[styles.row, actionList ? styles.rowOverActions : undefined]}
      >
        {isBusy && <Spinner />}
        <Inline spreadItems align="center" style={isBusy && styles.hidden}>
          {leftIcon && (
            <Margin right={4}>
              <Icon name={leftIcon} color={leftIconColor} height={leftIconHeight} />
            </Margin>
          )}
          <View style={[styles.texts, rightIcon && styles.besideIcon]}>
            {(title || mandatory) && (
              <Inline>
                {!!title && (
                  <SummaryItem
                    label={title}
                    color={titleColor}
                    labelTestID="action-card-label"
                    style={[styles.title, titleStyle]}
                    customTitleStyles={titleStyle}
                  />
                )}
                {mandatory && <RequiredMark />}
              </Inline>
            )}
            {label ? (
              <Label
                title={title}
                label={label}
                color={color}
                bold={boldLabel}
                style={labelStyle}
              />
            ) : (
              !!placeholder && <P color={placeholderColor}>{placeholder}</P>
            )}
          </View>
          {rightIcon && (
            <Icon
              name={rightIcon}
              color={rightIconColor}
              height={iconHeight}
              width={rightIconWidth}
              marginLeft={rightIconMarginLeft}
            />
          )}
        </Inline>
      </Touchable>
      {/* Not inside the row: buttons in a button can't be reached by a screen reader. */}
      {actionList && !isBusy && <View style={styles.actions}>{actionList}</View>}
    </View>
  );
}

const { space, borderRadius, colors } = theme.tokens;
const radius = borderRadius[theme.menuList.borderRadius];
const styles = StyleSheet.create({
  row: { padding: space[theme.actionCard.padding] },
  roundTop: { borderTopLeftRadius: radius, borderTopRightRadius: radius },
  roundBottom: { borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
  rowOverActions: { paddingBottom: space[3] },
  actions: {
    marginHorizontal: space[theme.actionCard.padding],
    paddingTop: space[2],
    paddingBottom: space[3],
    borderTopWidth: 1,
    borderColor: colors.border.grey,
  },
  hidden: { display: 'none' },
  texts: { flex: 1 },
  title: { flexShrink: 1 },
  besideIcon: { marginRight: space[2] },
});
