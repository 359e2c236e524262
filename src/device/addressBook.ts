import { Contact, ContactField, getPermissionsAsync, requestPermissionsAsync } from 'expo-contacts';
import { PermissionsAndroid, Platform } from 'react-native';

export type AddressBookContact = {
  givenName: string;
  familyName: string;
  company: string;
  emailAddresses: string[];
  /** Labels as the phone has them: "mobile", "home", "work" or the owner's own. */
  phoneNumbers: { label: string; number: string }[];
  /** A street may have several lines. */
  addresses: { street: string; city: string; region: string; postcode: string }[];
  /** On an iPhone only for apps that Apple has approved for it. */
  note: string;
};

/** An iPhone tells a refusal just now, "rejected", from an earlier one. */
type ContactsPermission = 'granted' | 'rejected' | 'denied';

const FIELDS = [
  ContactField.GIVEN_NAME,
  ContactField.FAMILY_NAME,
  ContactField.COMPANY,
  ContactField.EMAILS,
  ContactField.PHONES,
  ContactField.ADDRESSES,
  ContactField.NOTE,
] as const;

/** Android lets an app that was refused once say first why it asks; an iPhone does so in its own question. */
const explanation = {
  title: 'Contacts',
  message: 'Zervio needs permission to view your contacts to import them.',
  buttonPositive: 'Please accept',
};

/** The people whom the engineer has saved on the phone. */
export const addressBook = {
  /** Asks where the phone lets it. Some of the contacts are enough. */
  async requestPermission(): Promise<ContactsPermission> {
    if (Platform.OS === 'android') {
      const { READ_CONTACTS } = PermissionsAndroid.PERMISSIONS;
      const answer = await PermissionsAndroid.request(READ_CONTACTS, explanation);
      return answer === 'granted' ? 'granted' : 'denied';
    }
    if (!(await getPermissionsAsync()).canAskAgain) return 'denied';
    return (await requestPermissionsAsync()).granted ? 'granted' : 'rejected';
  },
  async read(): Promise<AddressBookContact[]> {
    const contacts = await Contact.getAllDetails(FIELDS);
    return contacts.map(({ emails, phones, addresses, ...contact }) => ({
      givenName: contact.givenName ?? '',
      familyName: contact.familyName ?? '',
      company: contact.company ?? '',
      emailAddresses: emails.map(({ address }) => address ?? ''),
      phoneNumbers: phones.map(({ label, number }) => ({
        label: label ?? '',
        number: number ?? '',
      })),
      addresses: addresses.map(({ street, city, region, postcode }) => ({
        street: street ?? '',
        city: city ?? '',
        region: region ?? '',
        postcode: postcode ?? '',
      })),
      note: contact.note ?? '',
    }));
  },
};
