import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { Card } from '../kit/Card';
import { CircularProgress } from '../kit/CircularProgress';
import { P } from '../kit/P';

type Props = { /** From 0 to 1. */ progress: number; onPress(): void };

/** Invites to the skills trainer while there is something left to learn. */
export function SkillsProgress({ progress, onPress }: Props) {
  return (
    <View style={styles.box}>
      <Card onPress={onPress} shadow style={styles.pill}>
        <CircularProgress progress={progress} radius={26} arcWidth={4} fontSize={14} />
        <P size={2} weight="600" style={styles.text}>
          Level-up your Zervio skills
        </P>
      </Card>
    </View>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  box: { marginTop: space[2], marginBottom: space[3], marginHorizontal: space[3] },
  pill: { flexDirection: 'row', alignItems: 'center', padding: space[1], borderRadius: 60 },
  text: { flex: 1, paddingLeft: space[2], paddingRight: space[4] },
});
