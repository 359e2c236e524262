import { StyleSheet, View } from 'react-native';
import { ActionCard } from '@/ui/kit/ActionCard';
import { P } from '@/ui/kit/P';
import { theme, type IconName, type MessageColorKey } from '@/ui/theme';

export type CardSummary = { text: string; icon?: IconName; color?: MessageColorKey };

type Props = { title: string; summary: CardSummary; onPress(): void };

/** How a section of a report fares. A press opens it. */
export const AddInfoCard = ({ title, summary, onPress }: Props) => (
  <ActionCard
    testID={`add-info-button-${title}`}
    title={title}
    label={summary.text}
    boldLabel={false}
    color={summary.color}
    leftIcon={summary.icon}
    icon="arrowRight"
    rightIconColor="action"
    onPress={onPress}
  />
);

/** In place of what only a newer app understands. */
export const UpdateRequired = () => (
  <View style={styles.box}>
    <P>Update Required</P>
    <P color="dark">You need a newer version of the app to complete this section.</P>
  </View>
);

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  box: { padding: space[4], backgroundColor: colors.background.white },
});
