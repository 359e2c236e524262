import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useFlag } from '@/core/flags/flags';
import type { EntryRoutes, FlowRoutes, RootRoutes } from '@/core/navigation/routes';
import { useAuth } from '@/core/session/AuthProvider';
import { TrainTracksFlow } from '@/core/tracks/TrainTracksFlow';
import { FirstSteps } from '@/screens/flows/FirstSteps';
import { DrawerNavigator } from './DrawerNavigator';
import { anchoredRouter } from './routers';
import { screensOf } from './screen';
import { developerTable, entryTable, flowTable, modalTable } from './table';
import type { Start } from './useStart';

const Stack = createNativeStackNavigator<RootRoutes>();
const EntryStack = createNativeStackNavigator<EntryRoutes>();
const FlowStack = createNativeStackNavigator<FlowRoutes>();

/** Signed out, only the entry exists; signed in, the tabs and everything that opens above them. */
export function RootNavigator({ start }: { start: Start }) {
  const { isAuthenticated } = useAuth();
  const devTools = useFlag('devTools');

  return (
    <Stack.Navigator
      initialRouteName={start}
      screenOptions={{ headerShown: false }}
      UNSTABLE_router={anchoredRouter}
    >
      <Stack.Screen name="EntryPoint" component={EntryPointNavigator} />
      {isAuthenticated && (
        <>
          <Stack.Screen name="Authenticated" component={DrawerNavigator} />
          <Stack.Screen name="Flows" component={FlowsAboveTabs} />
          {screensOf(Stack, modalTable)}
          {devTools && screensOf(Stack, developerTable)}
        </>
      )}
    </Stack.Navigator>
  );
}

/** Whoever opens a flow from the tabs has no first steps left. */
const FlowsAboveTabs = () => (
  <TrainTracksFlow trainTracks={[]}>
    <FlowsNavigator />
  </TrainTracksFlow>
);

/** Signing in and the first steps. */
const EntryPointNavigator = () => (
  <FirstSteps>
    <EntryStack.Navigator screenOptions={{ headerShown: false }}>
      {screensOf(EntryStack, entryTable)}
      <EntryStack.Screen name="OnboardingFlow" component={FlowsNavigator} />
    </EntryStack.Navigator>
  </FirstSteps>
);

const FlowsNavigator = () => (
  <FlowStack.Navigator screenOptions={{ headerShown: false }}>
    {screensOf(FlowStack, flowTable)}
  </FlowStack.Navigator>
);
