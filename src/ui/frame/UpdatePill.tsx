import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { P } from '../kit/P';
import { Touchable } from '../kit/Touchable';

type Props = { text: string; /** Only for an update that is ready. */ onPress?(): void };

/** Tells how far an update is; floats over what is at the right. */
export function UpdatePill({ text, onPress }: Props) {
  if (!onPress)
    return (
      <View role="status" style={styles.pill}>
        <P size={1}>{text}</P>
      </View>
    );
  return (
    <Touchable onPress={onPress} style={[styles.pill, styles.ready]}>
      <P size={1} color="white" weight="bold">
        {text}
      </P>
    </Touchable>
  );
}

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: space[4],
    right: space[4],
    zIndex: 1,
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: space[3],
    borderRadius: borderRadius.circular,
    backgroundColor: colors.background.white,
  },
  ready: { backgroundColor: colors.background.blue },
});
