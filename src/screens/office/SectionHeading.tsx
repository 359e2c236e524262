import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading2 } from '@/ui/kit/Heading';
import { theme } from '@/ui/theme';

/** Whose work follows. A button may stand at its right. */
export const SectionHeading = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.row}>
    <Heading2>{title}</Heading2>
    {children}
  </View>
);

const { space } = theme.tokens;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    marginTop: space[2],
  },
});
