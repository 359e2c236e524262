import { Children } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { theme, type BorderColorKey, type SpaceKey } from '@/ui/theme';
import type { AnyColor } from './colorStyles';
import { DividerComponent, withDividers } from './dividers';

type StackProps = ViewProps & {
  /** The gap between the items; with dividers, the height of each divider's band. */
  spaceBetween?: SpaceKey;
  dividers?: boolean;
  /** "top" draws a line between the items, "bottom" one under each but the first. */
  dividerPosition?: 'top' | 'bottom';
  dividerColor?: AnyColor<BorderColorKey>;
  spaceBeforeDivider?: SpaceKey;
  spaceAfterDivider?: SpaceKey;
  /** Margin above. */
  spaceBefore?: SpaceKey;
  /** Margin below. */
  spaceAfter?: SpaceKey;
  spreadItems?: boolean;
};

/** A column. Absent children leave neither gap nor line, and without any it draws nothing. */
export function Stack({
  children,
  spaceBetween,
  dividers,
  dividerPosition = 'top',
  dividerColor,
  spaceBeforeDivider,
  spaceAfterDivider,
  spaceBefore,
  spaceAfter,
  spreadItems,
  style,
  ...view
}: StackProps) {
  // An empty text is what `text && …` leaves behind.
  const items = Children.toArray(children).filter((child) => child !== '');
  if (items.length === 0) return null;

  const divider = (
    <View
      style={{
        paddingTop: spaceBeforeDivider && space[spaceBeforeDivider],
        paddingBottom: spaceAfterDivider && space[spaceAfterDivider],
      }}
    >
      <DividerComponent space={spaceBetween} color={dividerColor} />
    </View>
  );

  return (
    <View
      {...view}
      style={[
        style,
        styles.column,
        spreadItems && styles.spread,
        !dividers && spaceBetween && { rowGap: space[spaceBetween] },
        spaceBefore && { marginTop: space[spaceBefore] },
        spaceAfter && { marginBottom: space[spaceAfter] },
      ]}
    >
      {dividers ? withDividers(items, divider, dividerPosition === 'bottom') : items}
    </View>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  column: { flexDirection: 'column' },
  spread: { justifyContent: 'space-between' },
});
