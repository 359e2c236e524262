import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteName } from '@/core/navigation/routes';

const Stack = createNativeStackNavigator();

type Props = { route?: RouteName; children: ReactNode };

/** Room for a whole screen, with a route of its own: for stories of what asks for one. */
export function StoryPhone({ route = 'Home', children }: Props) {
  return (
    <View style={styles.phone}>
      <NavigationIndependentTree>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name={route}>{() => children}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </View>
  );
}

const styles = StyleSheet.create({ phone: { height: 640, borderWidth: 1, borderColor: '#ccc' } });
