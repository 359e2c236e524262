// The least that this app could be: its navigators, the data client, one query, and as many plain elements
// as the calendar has with a day's jobs. A press draws them anew.
import { ApolloClient, gql, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider, useQuery } from '@apollo/client/react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

/** Of five elements each: with those of the navigators 650, as `#root` holds in the app. */
const ROWS = 116;

const token = new URLSearchParams(location.search).get('token');
const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: new HttpLink({ uri: '/graphql', headers: { authorization: `Bearer ${token}` } }),
});

const Root = createNativeStackNavigator();
const Drawer = createDrawerNavigator();
const Tab = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const screenOptions = { headerShown: false };

const Menu = () => (
  <Drawer.Navigator screenOptions={screenOptions}>
    <Drawer.Screen name="Tabs" component={Tabs} />
  </Drawer.Navigator>
);

const Tabs = () => (
  <Tab.Navigator screenOptions={screenOptions}>
    {['Calendar', 'Home', 'Office', 'Notifications'].map((name) => (
      <Tab.Screen key={name} name={name} component={TabStack} />
    ))}
  </Tab.Navigator>
);

const TabStack = () => (
  <Stack.Navigator screenOptions={screenOptions}>
    <Stack.Screen name="Day" component={Day} />
  </Stack.Navigator>
);

function Day() {
  const [day, setDay] = useState(0);
  const { data } = useQuery<{ tradesperson: { fullName: string } }>(gql`
    query Name {
      tradesperson {
        id
        fullName
      }
    }
  `);
  if (!data) return null;
  return (
    <Pressable testID="data" key={day} onPress={() => setDay(day + 1)}>
      {Array.from({ length: ROWS }, (_, row) => (
        <View key={row} style={styles.card}>
          <View style={styles.row}>
            <View style={styles.icon} />
            <Text style={styles.text}>{data.tradesperson.fullName}</Text>
            <View style={styles.icon} />
          </View>
        </View>
      ))}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { margin: 4, padding: 8, borderRadius: 4, backgroundColor: 'white' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24, borderRadius: 12, borderWidth: 2, borderColor: 'navy' },
  text: { flex: 1, fontSize: 16, lineHeight: 24 },
});

registerRootComponent(() => (
  <ApolloProvider client={client}>
    <NavigationContainer>
      <Root.Navigator screenOptions={screenOptions}>
        <Root.Screen name="Menu" component={Menu} />
      </Root.Navigator>
    </NavigationContainer>
  </ApolloProvider>
));
