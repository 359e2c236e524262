import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useFlag } from '@/core/flags';
import type { RootRoutes } from '@/core/navigation/routes';
import { useAuth } from '@/core/session';
import { DrawerNavigator } from './DrawerNavigator';
import { EntryPointNavigator } from './EntryNavigator';
import { FlowsNavigator } from './FlowsNavigator';
import { loadingLayout, screensOf } from './screensOf';
import { anchoredRouter } from './routers';
import { developerTable, modalTable } from './table';

const Stack = createNativeStackNavigator<RootRoutes>();

/** Signed out, only the entry exists; signed in, the tabs and everything that opens above them. */
export function RootNavigator() {
  const { isAuthenticated } = useAuth();
  const devTools = useFlag('devTools');

  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={loadingLayout}
      UNSTABLE_router={anchoredRouter}
    >
      <Stack.Screen name="EntryPoint" component={EntryPointNavigator} />
      {isAuthenticated && (
        <>
          <Stack.Screen name="Authenticated" component={DrawerNavigator} />
          <Stack.Screen name="Flows" component={FlowsNavigator} />
          {screensOf(Stack, modalTable)}
          {devTools && screensOf(Stack, developerTable)}
        </>
      )}
    </Stack.Navigator>
  );
}
