import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/kit/Icon';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { theme, type IconName } from '@/ui/theme';

type Action = {
  icon: IconName;
  /** Read out in place of the icon. */
  label: string;
  onPress(): void;
  testID: string;
};

type Props = { label: string; children: ReactNode; actions?: Action[]; testID?: string };

/** One thing known of a customer, with what can be done with it at the right. */
export const DetailRow = ({ label, children, actions = [], testID }: Props) => (
  <View testID={testID} style={styles.row}>
    <View style={styles.value}>
      <SummaryItem label={label}>{children}</SummaryItem>
    </View>
    {actions.map(({ icon, label: name, ...action }) => (
      <PressableOpacity key={icon} aria-label={name} {...action} style={styles.action}>
        <Icon name={icon} color="action" />
      </PressableOpacity>
    ))}
  </View>
);

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 68,
    paddingLeft: space[4],
    paddingRight: space[1],
    backgroundColor: colors.background.white,
  },
  value: { flex: 1, paddingVertical: space[3], paddingRight: space[3] },
  action: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
