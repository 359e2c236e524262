// The least that an app of this stack can be: a stack navigator, the data client, one query.
import { ApolloClient, gql, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider, useQuery } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

const token = new URLSearchParams(location.search).get('token');
const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: new HttpLink({ uri: '/graphql', headers: { authorization: `Bearer ${token}` } }),
});

const Stack = createNativeStackNavigator();

function Screen() {
  const { data } = useQuery<{ tradesperson: { fullName: string } }>(gql`
    query Name {
      tradesperson {
        id
        fullName
      }
    }
  `);
  return <Text testID="data">{data?.tradesperson.fullName}</Text>;
}

registerRootComponent(() => (
  <ApolloProvider client={client}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Only" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>
  </ApolloProvider>
));
