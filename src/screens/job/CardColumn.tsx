import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { LoadFailure } from './LoadFailure';
import type { JobDetails } from './useJobDetails';

type CardColumnProps<Props extends { data: JobDetails }> = {
  /** From top to bottom, each with what decides whether it shows. */
  cards: [isShown: boolean, Card: ComponentType<Props>][];
  /** What every card gets. */
  props: Props;
  /** Cards that keep clear of the screen's edges. */
  inset?: boolean;
};

/** All that a screen has to say about one job. */
export const CardColumn = <Props extends { data: JobDetails }>({
  cards,
  props,
  inset,
}: CardColumnProps<Props>) => (
  <View style={[styles.column, inset && styles.inset]}>
    {cards.map(([isShown, Card], index) => isShown && <Card key={index} {...props} />)}
    {props.data.failed && <LoadFailure query={props.data.failed} what="the rest of the job" />}
  </View>
);

const { space } = theme.tokens;
const styles = StyleSheet.create({
  column: { gap: space[2], paddingBottom: space[4] },
  inset: { paddingHorizontal: space[3] },
});
