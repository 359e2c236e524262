/*
 * Joins a label, a text input and an icon or spinner into one row that can be pressed anywhere. A
 * single ref ties the parts together: the input fills it, `FieldArea` focuses through it on a
 * press, and `useAutoFocus` does so when the field shows. Props that the row doesn't handle go on
 * to `TextInput`, so the text itself is the caller's to keep.
 */
import { useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { createTypographyStyle, theme, type IconName, type MessageColorKey } from '@/ui/theme';
import { BaseText } from './BaseText';
import { FieldArea, useAutoFocus } from './FieldArea';
import { Icon } from './Icon';
import { Spinner } from './Spinner';
import { SummaryLabel } from './SummaryItem';
import { TextInput, type TextInputHandle, type TextInputProps } from './TextInput';

/** What every field of a form offers. */
export type FieldRowProps = {
  /**
   * Also the accessible name of the input. Undefined leaves out the whole line above the input,
   * with its asterisk and count; an empty text doesn't.
   */
  label?: string;
  /** Marks the label with an asterisk. */
  mandatory?: boolean;
  semiBoldLabel?: boolean;
  /**
   * Wins over `semiBold` when both are set, as its style comes later in the list.
   */
  bold?: boolean;
  semiBold?: boolean;
  icon?: IconName;
  /** Turns a spinner in place of the icon. */
  loading?: boolean;
  autoFocus?: boolean;
  placeholder?: string;
  placeholderColor?: MessageColorKey;
  testID?: string;
};

/**
 * `ref` is left out because the row keeps its own, which the focus handling depends on.
 */
type Props = FieldRowProps &
  Omit<TextInputProps, 'ref'> & {
    /** Underlines the label in orange. */
    needsAttention?: boolean;
    /**
     * Shown only beside a label. It is compared with undefined, so that 0 shows too.
     */
    charactersLeft?: number;
    iconAlignment?: ViewStyle['alignSelf'];
    /**
     * Lets the label and input fill the width that the icon leaves. When false, they are only as
     * wide as their content.
     */
    stretch?: boolean;
  };

/** A label over a text field. */
export function FieldRow({
  label,
  mandatory,
  semiBoldLabel,
  bold,
  semiBold,
  icon,
  loading,
  autoFocus,
  placeholderColor = 'mid',
  needsAttention,
  charactersLeft,
  iconAlignment,
  stretch = true,
  style,
  ...input
}: Props) {
  const field = useRef<TextInputHandle>(null);
  useAutoFocus(autoFocus, field);

  // `{...input}` follows the defaults, so a caller's prop of the same name replaces them. `style`
  // is taken out beforehand and put last in the list: it adds to the text styles instead of
  // replacing them all. The spinner doesn't need an icon to stand in for; `loading` alone shows
  // it.
  return (
    <FieldArea field={field} style={styles.row}>
      <View style={stretch && styles.stretch}>
        {label !== undefined && (
          <View style={styles.labelRow}>
            <View style={[styles.label, needsAttention && styles.needsAttention]}>
              <SummaryLabel semiBold={semiBoldLabel}>{label}</SummaryLabel>
            </View>
            {mandatory && <RequiredMark />}
            {charactersLeft !== undefined && (
              <SummaryLabel color="mid" style={styles.charactersLeft}>
                {charactersLeft}
              </SummaryLabel>
            )}
          </View>
        )}
        <TextInput
          ref={field}
          aria-label={label}
          placeholderTextColor={colors.message[placeholderColor]}
          // It grows with the phone's font size, as body text does.
          allowFontScaling
          maxFontSizeMultiplier={1.5}
          {...input}
          style={[
            styles.text,
            !input.multiline && styles.singleLine,
            semiBold && styles.semiBold,
            bold && styles.bold,
            style,
          ]}
        />
      </View>
      {loading ? (
        <Spinner />
      ) : (
        icon && (
          <View style={{ alignSelf: iconAlignment }}>
            <Icon name={icon} color="action" />
          </View>
        )
      )}
    </FieldArea>
  );
}

/** The asterisk after the label of a field that must be filled. */
export const RequiredMark = () => <BaseText base={styles.mark}>{' *'}</BaseText>;

const { space, colors, typography } = theme.tokens;
/**
 * The row does the padding, so the input has none of its own. An input of one line is still at
 * least 25 high, while a multiline one gets its height elsewhere.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space[2],
    padding: space[theme.input.padding],
    backgroundColor: colors.background[theme.input.backgroundColor],
  },
  stretch: { flex: 1 },
  labelRow: { flexDirection: 'row' },
  label: { flexShrink: 1 },
  needsAttention: { borderBottomWidth: 1, borderBottomColor: colors.border.warning },
  charactersLeft: { flexGrow: 1, marginLeft: space[2], textAlign: 'right' },
  mark: { ...createTypographyStyle(theme.tokens, theme.input.requiredText), flexShrink: 0 },
  text: { padding: 0 },
  singleLine: { minHeight: 25 },
  semiBold: { fontWeight: typography.fontWeight.semiBold },
  bold: { fontWeight: typography.fontWeight.bold },
});
