import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';

type CardColumnProps<Props> = {
  /** From top to bottom, each with what decides whether it shows. */
  cards: [isShown: boolean, Card: ComponentType<Props>][];
  /** What every card gets. */
  props: Props;
  /** Cards that keep clear of the screen's edges. */
  inset?: boolean;
};

/** All that a screen has to say about one job. */
export const CardColumn = <Props extends object>({
  cards,
  props,
  inset,
}: CardColumnProps<Props>) => (
  <View style={[styles.column, inset && styles.inset]}>
    {cards.map(([isShown, Card], index) => isShown && <Card key={index} {...props} />)}
  </View>
);

const { space } = theme.tokens;
const styles = StyleSheet.create({
  column: { gap: space[2], paddingBottom: space[4] },
  inset: { paddingHorizontal: space[3] },
});
