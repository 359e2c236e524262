import { getPhoneNumbers } from '@/customers/phoneNumbers';
import { openPhone, openSms } from '@/device/links';
import { ActionSheet } from '@/ui/kit/ActionSheet';
import type { JobContact } from '../job';
import { trackCustomerContactedJob } from '../jobEvents';
import type { JobView } from '../jobView';
import { getContactFullName } from '../primaryContact';

export type JobSheetProps = {
  view: JobView;
  isVisible: boolean;
  dismiss(): void;
};

/** Whom to ring: the customer, or who else can open the door. */
export function CallActionSheet({ view, isVisible, dismiss }: JobSheetProps) {
  const { job, primaryContact, contactName } = view;

  const call = (contactType: 'call' | 'phone') => (number: string) => {
    void openPhone(number);
    trackCustomerContactedJob(job, contactType, 'JobInfo');
    dismiss();
  };
  const others = job.contactList.filter(({ contactType }) => contactType === 'secondary');

  return (
    <ActionSheet
      heading={contactName}
      actions={toRows(primaryContact, call('call'))}
      subsection={{
        heading: 'Secondary Contacts',
        cards: others.map((contact) => ({
          heading: describe(contact),
          actions: toRows(contact, call('phone')),
        })),
      }}
      modalProps={{ isVisible }}
      dismiss={dismiss}
    />
  );
}

/** Which of the customer's numbers gets a text message. */
export function SMSActionSheet({ view, isVisible, dismiss }: JobSheetProps) {
  const write = async (number: string) => {
    if (!(await openSms(number))) return;
    trackCustomerContactedJob(view.job, 'sms', 'JobInfo');
    dismiss();
  };
  return (
    <ActionSheet
      heading={view.contactName}
      actions={toRows(view.primaryContact, write)}
      modalProps={{ isVisible }}
      dismiss={dismiss}
    />
  );
}

const describe = ({ tags, ...contact }: JobContact) =>
  getContactFullName(contact) + (tags?.length ? ` (${tags.join(', ')})` : '');

function toRows(contact: JobContact | undefined, onPick: (number: string) => void) {
  const numbers = getPhoneNumbers(contact);
  if (numbers.length === 0)
    return [{ label: '', description: 'No number available', action: () => {} }];
  return numbers.map(({ label, phoneNumber }) => ({
    label: label.charAt(0).toUpperCase() + label.slice(1),
    description: phoneNumber,
    action: () => onPick(phoneNumber),
  }));
}
