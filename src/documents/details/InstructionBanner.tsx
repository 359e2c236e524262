import { StyleSheet, View } from 'react-native';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Icon } from '@/ui/kit/Icon';
import { P, Strong } from '@/ui/kit/P';
import { Touchable } from '@/ui/kit/Touchable';
import { theme, type IconName } from '@/ui/theme';

type Props = {
  label: string;
  description: string;
  icon: IconName;
  buttonLabel: string;
  onPress(): void;
};

/** Says what is missing, with the button that adds it. */
export const InstructionBanner = ({ label, description, icon, buttonLabel, onPress }: Props) => (
  <Touchable noSlop onPress={onPress} style={styles.card}>
    <View style={styles.row}>
      <View style={styles.icon}>
        <Icon name={icon} color="lightBlue" />
      </View>
      <View style={styles.text}>
        <P>
          <Strong>{label}</Strong>
        </P>
        <P>{description}</P>
      </View>
    </View>
    <CTAButton variant="tertiary" onPress={onPress}>
      {buttonLabel}
    </CTAButton>
  </Touchable>
);

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  card: {
    gap: space[4],
    padding: space[4],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space[3] },
  icon: {
    padding: space[2],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.grey,
  },
  text: { flex: 1 },
});
