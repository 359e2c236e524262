import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { formatISODay } from '@/core/time/dates';
import { now } from '@/device/clock';
import { SettingsButton } from '@/ui/connected/SettingsButton';
import { SPLASH_TITLE_HEIGHT } from '@/ui/frame/SplashTitle';
import { CTAButton } from '@/ui/kit/CTAButton';
import { P, Strong } from '@/ui/kit/P';
import { ListScreen } from '@/ui/lists/ListScreen';
import { theme } from '@/ui/theme';
import { NotificationCard } from './NotificationCard';
import { formatFeedDay } from './rows';
import { useNotifications } from './useNotifications';
import { useUnreadNotifications } from './useUnreadNotifications';

/** What the partner and autobook have done with the engineer's jobs, by day. */
export function NotificationsScreen() {
  const { navigate } = useNavigation();
  const hasSettings = useFlag('notificationSettingsEnabled');
  const [hasUnreadNotifications, setLastSeenNotifications] = useUnreadNotifications();
  const feed = useNotifications();
  const [timesShownNew, setTimesShownNew] = useState(0);
  useFocusEffect(setLastSeenNotifications);

  const [isRefreshing, refetch] = feed.refresh;
  const refresh = () => {
    setLastSeenNotifications();
    return refetch();
  };
  const showNew = async () => {
    await refresh();
    setTimesShownNew(timesShownNew + 1);
  };
  const today = formatISODay(now());
  const belowTitle = useFlag('smallScreenTitle') ? 0 : SPLASH_TITLE_HEIGHT;

  return (
    <ListScreen
      title="Notifications"
      left={<SettingsButton />}
      actions={[
        {
          icon: 'settings',
          accessibilityLabel: 'Notifications Settings',
          show: hasSettings,
          onPress: () => navigate('NotificationsSettings'),
        },
      ]}
      list={{ ...feed, refresh: [isRefreshing, refresh] }}
      failure="Failed to load notifications"
      beginsWith={timesShownNew}
      empty={<P align="center">No notifications.</P>}
      renderItem={(row) =>
        'day' in row ? (
          <P style={styles.day}>
            <Strong>{formatFeedDay(row.day)}</Strong>
          </P>
        ) : (
          <NotificationCard item={row} today={today} />
        )
      }
    >
      {hasUnreadNotifications && (
        <View pointerEvents="box-none" style={[styles.overList, { top: belowTitle + space[2] }]}>
          <CTAButton
            small
            border
            width="inline"
            rootStyle={styles.button}
            textStyle={styles.label}
            onPress={showNew}
          >
            New notifications
          </CTAButton>
        </View>
      )}
    </ListScreen>
  );
}

const { space, typography } = theme.tokens;
const styles = StyleSheet.create({
  day: { paddingHorizontal: space[1], paddingVertical: space[4] },
  overList: { position: 'absolute', left: 0, right: 0 },
  button: { borderRadius: 40, paddingVertical: 5, paddingHorizontal: 30 },
  label: { fontSize: typography.fontSize[1] },
});
