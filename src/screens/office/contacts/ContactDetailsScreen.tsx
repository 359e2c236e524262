import { StyleSheet, View } from 'react-native';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { useDropWhenGone } from '@/core/navigation/useDropWhenGone';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { useCustomer } from '@/customers/useCustomer';
import { Screen } from '@/ui/frame/Screen';
import { Avatar } from '@/ui/kit/Avatar';
import { Spinner } from '@/ui/kit/Spinner';
import { theme } from '@/ui/theme';
import { ContactDetails } from './ContactDetails';

export function ContactDetailsScreen() {
  const { customerId } = useRouteParams('ContactDetails');
  const { navigate } = useNavigation();
  const { customer, customerQuery } = useCustomer(customerId);
  useRefetchOnFocus(customerQuery);
  useDropWhenGone(Boolean(customerQuery.data) && !customer);

  return (
    <Screen
      back
      actions={[
        {
          title: 'Edit',
          accessibilityLabel: 'Edit Contact',
          onPress: () => navigate('EditContact', { customerId }),
        },
      ]}
      query={customerQuery}
      failure="Failed to load contact details."
      waiting={<Waiting />}
    >
      {() => <ContactDetails customer={customer} />}
    </Screen>
  );
}

const Waiting = () => (
  <View style={styles.waiting}>
    <Avatar size="large" align="center" />
    <Spinner fill />
  </View>
);

const styles = StyleSheet.create({ waiting: { flex: 1, paddingTop: theme.tokens.space[2] } });
