import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getInitials } from '@/core/initials';
import { useNavigation } from '@/core/navigation/useNavigation';
import { AddressModal } from '@/customers/AddressModal';
import type { Customer } from '@/customers/useCustomer';
import { openMail, openPhone, openSms } from '@/device/links';
import { TourGuideZone } from '@/ui/connected/TourGuideZone';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Avatar } from '@/ui/kit/Avatar';
import { Heading2 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { AddressList } from './AddressList';
import { DetailRow } from './DetailRow';

/** Who the customer is, how to reach them and where they live. Nothing of one who was deleted elsewhere. */
export function ContactDetails({ customer }: { customer?: Customer | null }) {
  const contact = customer?.contact;
  return (
    <Stack spaceBetween={4} spaceAfter={8}>
      <View style={styles.person}>
        <Avatar size="large" align="center">
          {getInitials(contact?.fullName)}
        </Avatar>
        <Heading2 aria-level={1} align="center">
          {contact?.fullName}
        </Heading2>
        <P align="center">{contact?.companyName}</P>
      </View>
      <Stack dividers>
        {contact && (contact.emailAddress || contact.phoneNumberList.length > 0) && (
          <TourGuideZone zoneKey="customer-contact-details">
            <Stack dividers>
              {!!contact.emailAddress && <EmailCard email={contact.emailAddress} />}
              {contact.phoneNumberList.map((number) => (
                <PhoneNumber key={number.id} {...number} />
              ))}
            </Stack>
          </TourGuideZone>
        )}
        <DetailRow testID="notes-card" label="Notes">
          <P>{customer?.notes}</P>
        </DetailRow>
      </Stack>
      {!!customer?.customerAddresses?.length && (
        <TourGuideZone zoneKey="customer-address">
          <AddressList addresses={customer.customerAddresses} />
        </TourGuideZone>
      )}
      <NewJobCard customer={customer} />
    </Stack>
  );
}

const EmailCard = ({ email }: { email: string }) => (
  <DetailRow
    testID="email-card"
    label="Email"
    actions={[
      {
        icon: 'email',
        label: `Write to ${email}`,
        testID: 'send-email-action',
        onPress: () => openMail(email),
      },
    ]}
  >
    <P>{email}</P>
  </DetailRow>
);

type Number = { id: string; label: string; phoneNumber: string };

function PhoneNumber({ id, label, phoneNumber }: Number) {
  const text = {
    icon: 'sms',
    label: `Text ${phoneNumber}`,
    testID: `send-sms-action-${id}`,
    onPress: () => openSms(phoneNumber),
  } as const;
  const call = {
    icon: 'phone',
    label: `Call ${phoneNumber}`,
    testID: `make-call-action-${id}`,
    onPress: () => openPhone(phoneNumber),
  } as const;
  return (
    <DetailRow testID={id} label={label} actions={label.includes('mobile') ? [text, call] : [call]}>
      <P>{phoneNumber}</P>
    </DetailRow>
  );
}

/** Starts a job for the customer. With several addresses it asks first which one. */
function NewJobCard({ customer }: { customer?: Customer | null }) {
  const { navigate } = useNavigation();
  const [isPicking, setIsPicking] = useState(false);
  const customerId = customer?.id;
  const hasChoice = Boolean(customer && customer.customerAddresses.length > 1);

  return (
    <>
      <ActionCard
        label="Add New Job"
        icon="plus"
        onPress={() => (hasChoice ? setIsPicking(true) : navigate('AddNewJob', { customerId }))}
      />
      <AddressModal
        customerId={customerId}
        isModalVisible={isPicking}
        setIsModalVisible={setIsPicking}
        onAddressPress={({ address }) =>
          navigate('AddNewJob', { customerId, addressId: address.id })
        }
      />
    </>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  person: {
    rowGap: space[1],
    paddingTop: space[2],
    paddingHorizontal: space[4],
  },
});
