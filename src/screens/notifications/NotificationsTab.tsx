import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/kit/Icon';
import { theme } from '@/ui/theme';
import { useUnreadNotifications } from './useUnreadNotifications';

/** The bell in the tab bar, with a dot while there is something new. */
export function NotificationsTab({ focused }: { focused: boolean }) {
  // The bar draws both pictures, one over the other: one of them asks for both.
  const [hasUnreadNotifications] = useUnreadNotifications({ isPolling: focused });
  return (
    <View>
      <Icon name={focused ? 'bellSelected' : 'bell'} color={focused ? 'action' : 'dark'} />
      {hasUnreadNotifications && <View testID="new-notifications-dot" style={styles.dot} />}
    </View>
  );
}

const { colors } = theme.tokens;
const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 12,
    height: 12,
    borderWidth: 2,
    borderRadius: 6,
    borderColor: colors.background.white,
    backgroundColor: colors.icon.notificationBubble,
  },
});
