import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useSetAnchor } from '@/core/navigation/usePicked';
import type { Recipient } from '@/documents/sending/texts';
import { RetryStrip } from '@/ui/frame/RetryStrip';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Heading3 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { P, Strong } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { Touchable } from '@/ui/kit/Touchable';
import { theme } from '@/ui/theme';
import type { useRecipients } from './useEmail';

/** Who gets the files. */
export function Recipients({ customers, query, remove }: ReturnType<typeof useRecipients>) {
  const { navigate } = useNavigation();
  const setAnchor = useSetAnchor();
  const { params } = useRoute();

  const add = () => {
    setAnchor(['SelectContact', 'AddNewContact', 'ImportContacts'], params);
    navigate('SelectContact', { showAddressModal: false });
  };
  const addAddress = ({ id }: Recipient) => {
    setAnchor(['EditContact'], params);
    navigate('EditContact', { customerId: id });
  };
  return (
    <View>
      <Heading3 style={styles.heading}>Recipients</Heading3>
      <Stack dividers>
        {customers.map((customer) => (
          <RecipientActionCard
            key={customer.contact.id}
            customer={customer}
            onAddAddress={() => addAddress(customer)}
            onRemove={() => remove(customer)}
          />
        ))}
        {!query.data && query.loading && <LoadingRow />}
        {!query.data && query.error && (
          <RetryStrip
            message="Failed to load customers"
            error={query.error}
            retry={query.refetch}
          />
        )}
        <ActionCard label="Add Recipient" icon="plus" color="action" onPress={add} />
      </Stack>
    </View>
  );
}

const LoadingRow = () => (
  <View style={[styles.row, styles.text]}>
    <SummaryItem label="Send To">
      <P.Skeleton characters={16} aria-label="Loading customers" />
    </SummaryItem>
  </View>
);

type RowProps = { customer: Recipient; onAddAddress(): void; onRemove(): void };

function RecipientActionCard({ customer: { contact }, onAddAddress, onRemove }: RowProps) {
  const { fullName, emailAddress } = contact;
  return (
    <View style={styles.row}>
      <Touchable
        noSlop
        role={emailAddress ? 'none' : 'button'}
        disabled={Boolean(emailAddress)}
        onPress={onAddAddress}
        style={styles.text}
      >
        <SummaryItem label="Send To">
          <P>
            <Strong>{fullName}</Strong>
          </P>
        </SummaryItem>
        <P color={emailAddress ? 'dark' : 'orange'}>{emailAddress || 'Tap to add email address'}</P>
      </Touchable>
      <Touchable aria-label={`Remove ${fullName}`} onPress={onRemove} style={styles.remove}>
        <Icon name="trash" color="action" />
      </Touchable>
    </View>
  );
}

const { space, colors } = theme.tokens;
const { padding, backgroundColor } = theme.actionCard;
const styles = StyleSheet.create({
  heading: { marginHorizontal: space[4], marginBottom: space[2] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.background[backgroundColor],
  },
  text: { flex: 1, padding: space[padding] },
  remove: { padding: space[padding] },
});
