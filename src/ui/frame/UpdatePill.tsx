import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { P } from '../kit/P';
import { Touchable } from '../kit/Touchable';

type Props = { text: string; /** Only for an update that is ready. */ onPress?(): void };

/** Tells how far an update is. */
export function UpdatePill({ text, onPress }: Props) {
  if (!onPress)
    return (
      <View role="status" style={styles.pill}>
        <P size={1} allowFontScaling={false}>
          {text}
        </P>
      </View>
    );
  return (
    <Touchable onPress={onPress} style={[styles.pill, styles.ready]}>
      <P size={1} color="white" weight="bold" allowFontScaling={false}>
        {text}
      </P>
    </Touchable>
  );
}

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  pill: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: space[3],
    borderRadius: borderRadius.circular,
    backgroundColor: colors.background.white,
  },
  ready: { backgroundColor: colors.background.blue },
});
