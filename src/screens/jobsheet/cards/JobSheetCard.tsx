import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/kit/Card';
import { WarningIcon } from '@/ui/kit/glyphs';
import { Heading3 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { Micro } from '@/ui/kit/Micro';
import { P } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { theme } from '@/ui/theme';

type Props = {
  title: string;
  /** In front of the title: how things stand. */
  mark?: keyof typeof marks;
  /** At the right: what can be done, or that nothing can. */
  action?: ReactNode;
  /** What is wrong, under the title. */
  message?: string;
  children?: ReactNode;
  testID?: string;
};

/** Every card of a job sheet. */
export const JobSheetCard = ({ title, mark, action, message, children, testID }: Props) => (
  <Card shadow testID={testID} style={styles.card}>
    <View style={styles.header}>
      {mark && marks[mark]}
      <View style={styles.title}>
        <Heading3>{title}</Heading3>
      </View>
      {action}
    </View>
    {message && <P style={styles.message}>{message}</P>}
    {children}
  </Card>
);

/** A card's button is a word in its corner. */
export const CardButton = ({
  title,
  label = title,
  onPress,
}: {
  title: string;
  /** For screen readers: it says which card's. */
  label?: string;
  onPress(): void;
}) => (
  <PressableOpacity aria-label={label} onPress={onPress} style={styles.button}>
    <Micro color="action">{title}</Micro>
  </PressableOpacity>
);

export const LockIcon = () => (
  <View accessible role="img" aria-label="Locked">
    <Icon name="lock" color="dark" />
  </View>
);

const { space, colors } = theme.tokens;
const BUTTON_SIZE = 44;
const styles = StyleSheet.create({
  card: { gap: space[2] },
  header: { flexDirection: 'row', alignItems: 'center', gap: space[2] },
  title: { flex: 1 },
  message: { color: colors.message.yellow },
  // Its touch area reaches the card's corner without making the header higher.
  button: {
    minWidth: BUTTON_SIZE,
    minHeight: BUTTON_SIZE,
    marginVertical: -space[3],
    marginRight: -space[2],
    paddingHorizontal: space[2],
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
});

const marks = {
  done: (
    <View accessible role="img" aria-label="section complete">
      <Icon name="tick" color="success" />
    </View>
  ),
  refused: (
    <View accessible role="img" aria-label="section complete">
      <Icon name="cross" color="error" />
    </View>
  ),
  wrong: (
    <View accessible role="img" aria-label="section failed">
      <WarningIcon colorStyle="fill" color={colors.tagMessage.yellow} viewBox="-2 -2 24 24" />
    </View>
  ),
  alert: (
    <View accessible role="img" aria-label="Alert Icon">
      <Icon name="alert" color="error" />
    </View>
  ),
};
