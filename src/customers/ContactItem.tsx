import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getInitials } from '@/core/initials';
import { Avatar } from '@/ui/kit/Avatar';
import { Heading3 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { P, Strong } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { theme } from '@/ui/theme';
import { getAddressString } from './addresses';
import { getLastNameLetter, type ListedContact } from './listedContacts';

export type ContactItemProps<Contact extends ListedContact> = {
  contact: Contact;
  onPress(contact: Contact): void;
  /** Of the row without its heading. */
  height: number;
  /** Stands out: a customer who was just added. */
  isMarked?: boolean;
  /** A tick beside the chosen one, or a box to tick beside each. */
  selection?: 'tick' | 'checkbox';
  isSelected?: boolean;
};

export const CONTACT_HEADING_HEIGHT = 32;

/** A person in a list, below a letter where a new one begins. */
function ContactItemView<Contact extends ListedContact>({
  contact,
  onPress,
  height,
  isMarked,
  selection,
  isSelected = false,
}: ContactItemProps<Contact>) {
  const { fullName, companyName, addresses, showContactTitleLetter } = contact;
  return (
    <>
      {showContactTitleLetter && (
        <View testID="contact-heading" style={styles.heading}>
          <Heading3>{getLastNameLetter(fullName)}</Heading3>
        </View>
      )}
      <PressableOpacity
        role={selection === 'checkbox' ? 'checkbox' : 'button'}
        aria-checked={selection === 'checkbox' ? isSelected : undefined}
        onPress={() => onPress(contact)}
        style={[styles.row, { height }, isMarked && styles.marked]}
      >
        <Avatar>{getInitials(fullName)}</Avatar>
        <View style={styles.texts}>
          <P testID="contact-item" numberOfLines={1}>
            <Strong>{fullName}</Strong>
            {companyName ? `, ${companyName}` : ''}
          </P>
          <P numberOfLines={1}>{getAddressString(addresses[0])}</P>
        </View>
        {selection === 'tick' && isSelected && <Icon name="tick" color="action" />}
        {selection === 'checkbox' && (
          <Icon name={isSelected ? 'checkboxSelected' : 'checkbox'} color="blue" />
        )}
      </PressableOpacity>
    </>
  );
}

// Among a thousand rows only the ones that changed are drawn again.
export const ContactItem = memo(ContactItemView) as typeof ContactItemView;

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  heading: {
    height: CONTACT_HEADING_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: space[4],
    backgroundColor: colors.background.light,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space[3],
    paddingHorizontal: space[4],
    borderBottomWidth: 1,
    borderColor: colors.border.grey,
    backgroundColor: colors.background.white,
  },
  marked: { backgroundColor: colors.tag.blue.background },
  texts: { flex: 1 },
});
