import {
  createDrawerNavigator,
  getDrawerStatusFromState,
  useDrawerStatus,
} from '@react-navigation/drawer';
import { memo, useEffect, useState } from 'react';
import { Linking, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDataClient } from '@/core/data/client';
import { isMenuLink } from '@/core/navigation/linkTable';
import { useUpdatingRef } from '@/core/react/hooks';
import { useAuth } from '@/core/session/AuthProvider';
import { useTimeout } from '@/core/time/useTimers';
import { useKeepPassedSteps } from '@/screens/flows/FirstSteps';
import { Spinner } from '@/ui/kit/Spinner';
import { theme } from '@/ui/theme';
import { OwnToaster } from '@/ui/Toaster';
import { BottomTabNavigator } from './BottomTabNavigator';
import { UnderMenu, useMenuFocus } from './menuFocus';
import { useEntryScreens, useMoreScreens } from './table';
import { useLookForMade } from './useLookForMade';

const Drawer = createDrawerNavigator();

/** The signed-in app: the tabs, with the settings menu at their side. */
export function DrawerNavigator() {
  useKeepPassedSteps();
  useLookForMade();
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

/** The day's work comes first. With the menu, every other screen's code is there before it is asked for. */
const BUILT_AFTER_MS = 3000;

/** The place of the settings menu, which only an open drawer shows to screen readers and keyboards. */
function DrawerPanel({ open }: { open(): void }) {
  const isOpen = useDrawerStatus() === 'open';
  const [isBuilt, setIsBuilt] = useState(false);
  if (isOpen && !isBuilt) setIsBuilt(true);
  useTimeout(() => setIsBuilt(true), BUILT_AFTER_MS);
  useOpenByLink(open);

  return (
    <View
      ref={useMenuFocus(isOpen)}
      tabIndex={-1}
      role="navigation"
      aria-label="Settings"
      aria-hidden={!isOpen}
      style={[styles.panel, !isOpen && styles.closed]}
    >
      {isBuilt && <Menu isOpen={isOpen} />}
    </View>
  );
}

/** The tabs are pressed all day: the closed menu isn't drawn again with them. */
const Menu = memo(function Menu({ isOpen }: { isOpen: boolean }) {
  const more = useMoreScreens();
  const Content = more?.CustomDrawerContent;
  // Whoever logs out without a connection still gets to the sign-in page.
  useEntryScreens();
  const client = useDataClient();
  const { owner } = useAuth();
  // The phone may have ended the app in the middle of that.
  useEffect(() => more?.keepMarkingSent(client, owner), [more, client, owner]);
  return Content ? <Content isOpen={isOpen} /> : <Spinner fill />;
});

function useOpenByLink(open: () => void) {
  const latest = useUpdatingRef(open);
  useEffect(() => {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (isMenuLink(url)) latest.current();
    });
    return () => subscription.remove();
  }, [latest]);
}

const SLIDE = '0.3s';
const isWeb = Platform.OS === 'web';
const styles = StyleSheet.create({
  panel: { flex: 1 },
  // In a browser, what is only out of sight can still be tabbed to.
  closed: isWeb ? ({ visibility: 'hidden', transition: `visibility ${SLIDE}` } as ViewStyle) : {},
});
