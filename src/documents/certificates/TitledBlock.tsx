import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading3 } from '@/ui/kit/Heading';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';

type Props = { title?: string; testID?: string; children: ReactNode };

/** Rows of the certificate's form that belong together. */
export const TitledBlock = ({ title, testID, children }: Props) => (
  <View role="group" aria-label={title} testID={testID}>
    {title && (
      <Heading3 bold style={styles.title}>
        {title}
      </Heading3>
    )}
    <Stack dividers style={styles.rows}>
      {children}
    </Stack>
  </View>
);

const { space, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  title: { paddingHorizontal: space[4], paddingTop: space[4], paddingBottom: space[2] },
  rows: { overflow: 'hidden', borderRadius: borderRadius.medium },
});
