import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { EntryRoutes } from '@/core/navigation/routes';
import { FirstSteps } from '@/screens/flows/FirstSteps';
import { FlowsNavigator } from './FlowsNavigator';
import { screensOf } from './screensOf';
import { entryTable } from './table';

const Stack = createNativeStackNavigator<EntryRoutes>();

/** Signing in and the first steps. */
export const EntryPointNavigator = () => (
  <FirstSteps>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {screensOf(Stack, entryTable)}
      <Stack.Screen name="OnboardingFlow" component={FlowsNavigator} />
    </Stack.Navigator>
  </FirstSteps>
);
