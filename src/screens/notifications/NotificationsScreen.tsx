import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GetNotificationsDocument } from '@/api/generated/GetNotifications';
import { useParseQuery } from '@/api/queryResults';
import { useFlag } from '@/core/flags/flags';
import { byCursor, PAGE_SIZE } from '@/core/lists/listSource';
import { usePagedList } from '@/core/lists/usePagedList';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useUpdatingRef } from '@/core/react/hooks';
import { formatISODay } from '@/core/time/dates';
import { now } from '@/device/clock';
import { SettingsButton } from '@/ui/connected/SettingsButton';
import { SPLASH_TITLE_HEIGHT } from '@/ui/frame/SplashTitle';
import { CTAButton } from '@/ui/kit/CTAButton';
import { P, Strong } from '@/ui/kit/P';
import { ListScreen } from '@/ui/lists/ListScreen';
import { theme } from '@/ui/theme';
import { findFeed } from './feed';
import { formatFeedDay, toFeedRows } from './feedRows';
import { NotificationCard } from './NotificationCard';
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

const source = byCursor(GetNotificationsDocument, { apolloQueryKey: 'regular' }, findFeed);

/** The notifications by day. */
function useNotifications() {
  const feed = usePagedList(source);
  const rows = useParseQuery(feed, toFeedRows);

  // What the app doesn't know draws nothing, and a list that doesn't fill the screen can't be scrolled.
  const isShort =
    rows.data !== undefined &&
    rows.data.length < PAGE_SIZE &&
    feed.hasMore &&
    !feed.isLoadingMore &&
    !feed.hasFailedToLoadMore;
  const latest = useUpdatingRef(feed);
  useEffect(() => {
    if (isShort) latest.current.loadMore();
  }, [isShort, latest]);

  return rows;
}

const { space, typography } = theme.tokens;
const styles = StyleSheet.create({
  day: { paddingHorizontal: space[1], paddingVertical: space[4] },
  overList: { position: 'absolute', left: 0, right: 0 },
  button: { borderRadius: 40, paddingVertical: 5, paddingHorizontal: 30 },
  label: { fontSize: typography.fontSize[1] },
});
