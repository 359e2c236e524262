import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { palette } from '@/ui/theme/palette';
import { P } from '../kit/P';

type Props = {
  instructions?: string;
  /** Stands in for "contact us", as a link for example. */
  contactUsOverride?: ReactNode;
};

/** What is left of a screen that failed to draw. */
export function ErrorMessage({ instructions, contactUsOverride = 'contact us' }: Props) {
  return (
    <View role="alert" style={styles.panel}>
      <P align="center">Something went wrong.</P>
      {instructions && <P align="center">{instructions}</P>}
      <P align="center">If the error persists, {contactUsOverride}.</P>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    minHeight: 50,
    justifyContent: 'center',
    padding: theme.tokens.space[4],
    backgroundColor: palette.veil,
  },
});
