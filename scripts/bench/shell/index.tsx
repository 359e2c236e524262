// The least that this app could be: its navigators, the data client, one query, and as many plain elements
// as there are when the day's first job shows.
import { ApolloClient, gql, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider, useQuery } from '@apollo/client/react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';

const token = new URLSearchParams(location.search).get('token');
const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: new HttpLink({ uri: '/graphql', headers: { authorization: `Bearer ${token}` } }),
});

const Root = createNativeStackNavigator();
const Drawer = createDrawerNavigator();
const Tab = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const hidden = { headerShown: false };

const Tabs = () => (
  <Tab.Navigator screenOptions={hidden}>
    {['Calendar', 'Home', 'Office', 'Notifications'].map((name) => (
      <Tab.Screen key={name} name={name} component={TabStack} />
    ))}
  </Tab.Navigator>
);

const TabStack = () => (
  <Stack.Navigator screenOptions={hidden}>
    <Stack.Screen name="Day" component={Day} />
  </Stack.Navigator>
);

const Menu = () => (
  <Drawer.Navigator screenOptions={hidden}>
    <Drawer.Screen name="Tabs" component={Tabs} />
  </Drawer.Navigator>
);

function Day() {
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
    <View testID="data">
      {Array.from({ length: LINES }, (_, line) => (
        <View key={line}>
          <View>
            <View />
            <View />
            <Text>{data.tradesperson.fullName}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const LINES = 116;

registerRootComponent(() => (
  <ApolloProvider client={client}>
    <NavigationContainer>
      <Root.Navigator screenOptions={hidden}>
        <Root.Screen name="Menu" component={Menu} />
      </Root.Navigator>
    </NavigationContainer>
  </ApolloProvider>
));
