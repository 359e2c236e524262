import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme, type BorderColorKey, type SpaceKey } from '@/ui/theme';
import { toColor, type AnyColor } from './colorStyles';
import { P } from './P';

const { space: spaces, colors } = theme.tokens;

type DividerProps = {
  /** Height of the band that the line runs through. */
  space?: SpaceKey;
  color?: AnyColor<BorderColorKey>;
  /** Thickness of the line. */
  width?: number;
  /** A short word in the middle of the line, such as "OR". */
  middleLabel?: string;
};

export function DividerComponent({ space, color = 'grey', width = 1, middleLabel }: DividerProps) {
  const line = { borderBottomWidth: width, borderColor: toColor(colors.border, color) };
  return (
    <View style={[styles.divider, space && { height: spaces[space] }]}>
      {middleLabel ? (
        <View style={styles.labelled}>
          <View style={[styles.half, line]} />
          <P size={0}>{middleLabel}</P>
          <View style={[styles.half, line]} />
        </View>
      ) : (
        <View style={line} />
      )}
    </View>
  );
}

type VerticalDividerProps = {
  /** Width of the band that the line runs through. */
  space?: SpaceKey;
  color?: AnyColor<BorderColorKey>;
};

export function VerticalDivider({ space, color = 'grey' }: VerticalDividerProps) {
  return (
    <View style={[styles.vertical, space && { width: spaces[space] }]}>
      <View style={[styles.verticalLine, { borderColor: toColor(colors.border, color) }]} />
    </View>
  );
}

/** The items with a divider before, or after, each but the first. */
export function withDividers(items: ReactNode[], divider: ReactNode, after = false) {
  return Children.map(items, (item, index) =>
    index === 0 ? (
      item
    ) : (
      <Fragment>
        {!after && divider}
        {item}
        {after && divider}
      </Fragment>
    ),
  );
}

const styles = StyleSheet.create({
  divider: { justifyContent: 'center' },
  labelled: { flexDirection: 'row', alignItems: 'center', columnGap: spaces[5] },
  half: { flex: 1 },
  // As high as its row, also in one that centres its items.
  vertical: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'center' },
  verticalLine: { borderRightWidth: 1 },
});
