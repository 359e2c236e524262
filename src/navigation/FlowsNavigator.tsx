import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { FlowRoutes } from '@/core/navigation/routes';
import { screensOf } from './screensOf';
import { flowTable } from './table';

const Stack = createNativeStackNavigator<FlowRoutes>();

export const FlowsNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    {screensOf(Stack, flowTable)}
  </Stack.Navigator>
);
