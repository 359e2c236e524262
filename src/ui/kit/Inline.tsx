import { Children } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { theme, type BorderColorKey, type SpaceKey } from '@/ui/theme';
import type { AnyColor } from './colorStyles';
import { VerticalDivider, withDividers } from './dividers';

type InlineProps = ViewProps & {
  align?: keyof typeof alignStyles;
  spreadItems?: boolean;
  spaceAround?: boolean;
  /** The gap between the items; with dividers, the width of each divider's band. */
  spaceBetween?: SpaceKey;
  dividers?: boolean;
  dividerColor?: AnyColor<BorderColorKey>;
  /** Margin at the left. */
  spaceBefore?: SpaceKey;
  /** Margin at the right. */
  spaceAfter?: SpaceKey;
};

/** A row. Absent children leave neither gap nor line, and a single child is only placed in it. */
export function Inline({
  children,
  align,
  spreadItems,
  spaceAround,
  spaceBetween,
  dividers,
  dividerColor,
  spaceBefore,
  spaceAfter,
  style,
  ...view
}: InlineProps) {
  const items = Children.toArray(children);
  if (items.length === 0) return null;

  const margins = [
    spaceBefore && { marginLeft: space[spaceBefore] },
    spaceAfter && { marginRight: space[spaceAfter] },
  ];
  if (items.length === 1)
    return (
      <View {...view} style={[style, margins, styles.row]}>
        {items}
      </View>
    );

  return (
    <View
      {...view}
      style={[
        styles.row,
        align && alignStyles[align],
        spreadItems && styles.spread,
        spaceAround && styles.around,
        !dividers && spaceBetween && { columnGap: space[spaceBetween] },
        margins,
        style,
      ]}
    >
      {dividers
        ? withDividers(items, <VerticalDivider space={spaceBetween} color={dividerColor} />)
        : items}
    </View>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  spread: { justifyContent: 'space-between' },
  around: { justifyContent: 'space-around' },
});
const alignStyles = StyleSheet.create({
  center: { alignItems: 'center' },
  top: { alignItems: 'flex-start' },
  bottom: { alignItems: 'flex-end' },
});
