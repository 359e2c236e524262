import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading3 } from '@/ui/kit/Heading';
import { theme } from '@/ui/theme';

type Props = { title: string; testID?: string; children: ReactNode };

/** A part of the certificate's form under its heading. */
export const TitledBlock = ({ title, testID, children }: Props) => (
  <View role="group" aria-label={title} testID={testID}>
    <Heading3 bold style={styles.title}>
      {title}
    </Heading3>
    <View style={styles.rows}>{children}</View>
  </View>
);

const { space, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  title: { paddingHorizontal: space[4], paddingTop: space[4], paddingBottom: space[2] },
  rows: { overflow: 'hidden', borderRadius: borderRadius.medium },
});
