import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { TabRoutes, Tabs } from '@/core/navigation/routes';
import { loadingLayout, screensOf } from './Screens';
import { tabTable } from './table';

const Tab = createBottomTabNavigator<Tabs>();

/** Each tab keeps a stack of its own; all can show the same screens. */
function tabStack(initial: keyof TabRoutes) {
  const Stack = createNativeStackNavigator<TabRoutes>();
  return function TabStack() {
    return (
      <Stack.Navigator
        initialRouteName={initial}
        screenOptions={{ headerShown: false }}
        screenLayout={loadingLayout}
      >
        {screensOf(Stack, tabTable)}
      </Stack.Navigator>
    );
  };
}

const HomeStackNavigator = tabStack('Home');
const OfficeStackNavigator = tabStack('Office');
const CalendarStackNavigator = tabStack('Calendar');

export const BottomTabNavigator = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name="HomeTab" component={HomeStackNavigator} options={{ title: 'Home' }} />
    <Tab.Screen name="OfficeTab" component={OfficeStackNavigator} options={{ title: 'Office' }} />
    <Tab.Screen
      name="CalendarTab"
      component={CalendarStackNavigator}
      options={{ title: 'Calendar' }}
    />
  </Tab.Navigator>
);
