import type { ReactNode, RefObject } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { createTypographyStyle, theme, type IconName } from '@/ui/theme';
import { BaseText } from './BaseText';
import { Icon } from './Icon';
import { Spinner } from './Spinner';
import { SummaryLabel } from './SummaryItem';

export type FieldRowProps = {
  label?: string;
  /** Marks the label with an asterisk. */
  mandatory?: boolean;
  semiBoldLabel?: boolean;
  icon?: IconName;
  loading?: boolean;
};

type Props = FieldRowProps & {
  /** The text field: a press anywhere on the row focuses it. */
  field: RefObject<{ focus(): void } | null>;
  /** Underlines the label in orange. */
  needsAttention?: boolean;
  charactersLeft?: number;
  iconAlignment?: 'auto' | 'flex-start' | 'flex-end' | 'center' | 'stretch' | 'baseline';
  stretch?: boolean;
  children: ReactNode;
};

/** A label over a text field, with an icon at the right: the row that forms are made of. */
export function FieldRow({
  label,
  mandatory,
  semiBoldLabel,
  icon,
  loading,
  field,
  needsAttention,
  charactersLeft,
  iconAlignment,
  stretch = true,
  children,
}: Props) {
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => field.current?.focus()}
      style={styles.row}
    >
      <View style={stretch && styles.stretch}>
        {label !== undefined && (
          <View style={styles.labelLine}>
            <View style={[styles.label, needsAttention && styles.needsAttention]}>
              <SummaryLabel semiBold={semiBoldLabel}>{label}</SummaryLabel>
            </View>
            {mandatory && <BaseText base={styles.required}> *</BaseText>}
            {charactersLeft !== undefined && (
              <SummaryLabel color="mid" style={styles.charactersLeft}>
                {charactersLeft}
              </SummaryLabel>
            )}
          </View>
        )}
        {children}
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
    </Pressable>
  );
}

const { space, colors } = theme.tokens;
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
  labelLine: { flexDirection: 'row' },
  label: { flexShrink: 1 },
  needsAttention: { borderBottomWidth: 1, borderBottomColor: colors.border.warning },
  required: createTypographyStyle(theme.tokens, theme.input.requiredText),
  charactersLeft: { flexGrow: 1, textAlign: 'right' },
});
