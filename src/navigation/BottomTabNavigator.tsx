import {
  createBottomTabNavigator,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { enableScreens } from 'react-native-screens';
import { useFlag } from '@/core/flags/flags';
import type { TabRoutes, Tabs } from '@/core/navigation/routes';
import { useCanDoPrivateJobs } from '@/core/session/AuthProvider';
import { PlusButton } from '@/screens/addNew/PlusButton';
import { NotificationsTab } from '@/screens/notifications/NotificationsTab';
import { useUnreadNotifications } from '@/screens/notifications/useUnreadNotifications';
import { hasNotch, TAB_BAR_HEIGHT } from '@/ui/frame/tabBarHeight';
import { Icon } from '@/ui/kit/Icon';
import { theme, type IconName } from '@/ui/theme';
import { menuFirstRouter } from './routers';
import { screensOf } from './screen';
import { tabTable } from './table';

// Phones do so by themselves. In a browser, keyboards and readers would still reach a covered tab.
enableScreens();

const Tab = createBottomTabNavigator<Tabs>();

/** Each tab keeps a stack of its own; all can show the same screens. */
function tabStack(initial: keyof TabRoutes) {
  const Stack = createNativeStackNavigator<TabRoutes>();
  return function TabStack() {
    return (
      <Stack.Navigator
        initialRouteName={initial}
        screenOptions={{ headerShown: false }}
        UNSTABLE_router={menuFirstRouter}
      >
        {screensOf(Stack, tabTable)}
      </Stack.Navigator>
    );
  };
}

const HomeStackNavigator = tabStack('Home');
const OfficeStackNavigator = tabStack('Office');
const CalendarStackNavigator = tabStack('Calendar');
const NotificationsStackNavigator = tabStack('Notifications');
const PlusButtonStackNavigator = () => null;
const PlusTab = () => (
  <View testID="tab-new">
    <PlusButton />
  </View>
);

export function BottomTabNavigator() {
  const canDoPrivateJobs = useCanDoPrivateJobs();
  const showsNotifications = useFlag('enableNotificationsScreenAndTabInApp');
  const [hasUnread] = useUnreadNotifications();

  return (
    <Tab.Navigator
      // A browser goes back through all that was seen. Otherwise it would forget the tab that was left.
      backBehavior={Platform.OS === 'web' ? 'fullHistory' : 'firstRoute'}
      screenOptions={useTabBarOptions()}
      UNSTABLE_router={menuFirstRouter}
    >
      <Tab.Screen
        name="HomeTab"
        component={HomeStackNavigator}
        options={tab('Home', 'home', 'homeSelected')}
      />
      <Tab.Screen
        name="OfficeTab"
        component={OfficeStackNavigator}
        options={tab('Office', 'office', 'officeSelected')}
      />
      {canDoPrivateJobs && (
        <Tab.Screen
          name="PlusButtonTab"
          component={PlusButtonStackNavigator}
          options={{ tabBarButton: PlusTab }}
        />
      )}
      <Tab.Screen
        name="CalendarTab"
        component={CalendarStackNavigator}
        options={tab('Calendar', 'calendar', 'calendarSelected')}
      />
      {showsNotifications && (
        <Tab.Screen
          name="NotificationTab"
          component={NotificationsStackNavigator}
          options={{
            ...tab('Notifications', 'bell', 'bellSelected'),
            // The dot says so to whoever sees it.
            tabBarAccessibilityLabel: hasUnread ? 'Notifications, something new' : undefined,
            tabBarIcon: ({ focused }) => <NotificationsTab focused={focused} />,
          }}
        />
      )}
    </Tab.Navigator>
  );
}

const tab = (label: string, icon: IconName, selected: IconName): BottomTabNavigationOptions => ({
  title: label,
  tabBarButtonTestID: `tab-${label.toLowerCase()}`,
  tabBarIcon: ({ focused }) => (
    <Icon name={focused ? selected : icon} color={focused ? 'action' : 'dark'} />
  ),
});

function useTabBarOptions(): BottomTabNavigationOptions {
  const { bottom } = useSafeAreaInsets();
  return {
    headerShown: false,
    tabBarActiveTintColor: colors.message.action,
    tabBarInactiveTintColor: colors.message.black,
    tabBarAllowFontScaling: false,
    tabBarHideOnKeyboard: true,
    tabBarLabelPosition: 'below-icon',
    tabBarLabelStyle: {
      fontFamily: typography.fontFamily.body.normal,
      // "Notifications" needs the whole fifth of a narrow phone.
      marginHorizontal: -5,
      maxWidth: '120%',
    },
    tabBarStyle: {
      backgroundColor: colors.background.white,
      // Android draws its own bar over the app's foot.
      height: TAB_BAR_HEIGHT + (Platform.OS === 'android' ? bottom : 0),
      ...(Platform.OS === 'ios' && !hasNotch && { paddingBottom: 5 }),
    },
  };
}

const { colors, typography } = theme.tokens;
