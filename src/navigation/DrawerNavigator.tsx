import { createDrawerNavigator, getDrawerStatusFromState } from '@react-navigation/drawer';
import { useKeepPassedSteps } from '@/screens/flows/useKeepPassedSteps';
import { theme } from '@/ui/theme';
import { OwnToaster } from '@/ui/Toaster';
import { BottomTabNavigator } from './BottomTabNavigator';
import { DrawerPanel } from './DrawerPanel';
import { UnderMenu } from './menuFocus';

const Drawer = createDrawerNavigator();

/** The signed-in app: the tabs, with the settings menu at their side. */
export function DrawerNavigator() {
  useKeepPassedSteps();
  return (
    <Drawer.Navigator
      layout={({ state, children }) => (
        <>
          {children}
          <OwnToaster isInView={getDrawerStatusFromState(state) === 'open'} />
        </>
      )}
      screenLayout={({ children }) => <UnderMenu>{children}</UnderMenu>}
      drawerContent={({ navigation }) => <DrawerPanel open={navigation.openDrawer} />}
      screenOptions={{
        headerShown: false,
        drawerStyle: { width: '85%', backgroundColor: theme.tokens.colors.background.lighter },
        // A swipe from the edge goes back a screen. The open menu can still be swiped away.
        swipeEdgeWidth: 0,
      }}
    >
      <Drawer.Screen name="Home" component={BottomTabNavigator} />
    </Drawer.Navigator>
  );
}
