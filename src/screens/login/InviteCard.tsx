import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading3 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { P } from '@/ui/kit/P';
import { SecondaryButtonWithoutPadding } from '@/ui/kit/SecondaryButtonWithoutPadding';
import { theme } from '@/ui/theme';
import { InviteModal } from './InviteModal';

/** For visitors who have no account yet and can't make one themselves. */
export function InviteCard() {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.card}>
      <P>
        To apply to join our network of tradespeople, please fill out the form below and we’ll be in
        touch.
      </P>
      <SecondaryButtonWithoutPadding onPress={() => setOpen(true)} style={styles.button}>
        <Icon name="launch" color="action" />
        <Heading3 color="action"> Join Zervio</Heading3>
      </SecondaryButtonWithoutPadding>
      {isOpen && <InviteModal onClose={() => setOpen(false)} />}
    </View>
  );
}

const { space, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  card: {
    gap: space[2],
    padding: space[4],
    borderRadius: borderRadius.medium,
    backgroundColor: theme.tokens.colors.tag.teal.background,
  },
  button: { minHeight: 44, justifyContent: 'center' },
});
