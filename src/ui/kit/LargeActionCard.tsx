import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { Icon } from './Icon';
import { Inline } from './Inline';
import { Touchable } from './Touchable';

type LargeActionCardProps = {
  children?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  testID?: string;
};

/** A white row as wide as the screen that leads somewhere. */
export function LargeActionCard({
  children,
  onPress,
  disabled,
  testID = 'large-action-card',
}: LargeActionCardProps) {
  return (
    <Touchable noSlop onPress={onPress} disabled={disabled} testID={testID} style={styles.card}>
      <Inline spreadItems align="center" spaceBetween={4}>
        <View style={styles.content}>{children}</View>
        {!disabled && <Icon name="arrowRight" color="action" />}
      </Inline>
    </Touchable>
  );
}

const { padding, backgroundColor } = theme.actionCard;
const styles = StyleSheet.create({
  card: {
    padding: theme.tokens.space[padding],
    backgroundColor: theme.tokens.colors.background[backgroundColor],
  },
  content: { flex: 1 },
});
