import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { Heading3 } from '../kit/Heading';

type Props = {
  children: ReactNode;
  backgroundColor?: string;
  /** Takes all the room that is left. */
  fullScreen?: boolean;
  padded?: boolean;
};

/** What a screen says when it has nothing to show. */
export function CenteredMessage({ children, backgroundColor, fullScreen, padded }: Props) {
  return (
    <View
      style={[styles.box, fullScreen && styles.full, padded && styles.padded, { backgroundColor }]}
    >
      <Heading3 color="dark" align="center">
        {children}
      </Heading3>
    </View>
  );
}

/** The middle of what is left of the screen, for a picture with a message under it. */
export function CenteredScreenView({ children }: { children: ReactNode }) {
  return <View style={[styles.box, styles.full]}>{children}</View>;
}

const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  full: { flexGrow: 1, justifyContent: 'center', padding: theme.tokens.space[4] },
  padded: { marginHorizontal: 60, marginVertical: 78 },
});
