import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { LoadFailure } from './LoadFailure';
import type { JobDetails } from './useJobInfoScreenData';

type Props = Pick<JobDetails, 'failed'> & {
  /** The cards keep clear of the screen's edges. */
  inset?: boolean;
  children: ReactNode;
};

/** All that a screen has to say about one job, as far as it has loaded. */
export const CardColumn = ({ failed, inset, children }: Props) => (
  <View style={[styles.column, inset && styles.inset]}>
    {children}
    {failed && <LoadFailure query={failed} what="the rest of the job" />}
  </View>
);

const { space } = theme.tokens;
const styles = StyleSheet.create({
  column: { gap: space[2], paddingBottom: space[4] },
  inset: { paddingHorizontal: space[3] },
});
