import { memo, useState } from 'react';
import type { RecordCardRecordFragment } from '@/api/types';
import { useNavigation } from '@/core/navigation/useNavigation';
import { formatDate } from '@/core/time/dates';
import { getAddressString } from '@/customers/addresses';
import { now } from '@/device/clock';
import { capitalizeAllWords } from '@/jobs/labels';
import { findTag } from '@/jobs/tags';
import { ActionList, type ActionListItem } from '@/ui/kit/ActionList';
import { FormModal } from '@/ui/kit/FormModal';
import { DocumentCard } from '../card/DocumentCard';
import { actionLook, useSendAction } from '../card/useSendAction';
import { ApplianceTally } from './ApplianceTally';
import { getActionListConfigRecords, type CardAction } from './cardActions';
import { certificates } from './certificates';
import { getCountdown } from './reminder';
import { ReminderOptions } from './ReminderOptions';
import { trackReminder, useSetCheckReminder } from './useSetCheckReminder';

type Props = { item: RecordCardRecordFragment };

/** A certificate in a list, with what can be done with it now. */
export const RecordItem = memo(function RecordItem({ item }: Props) {
  const navigation = useNavigation();
  const { tags, contact, dateOfNextCheck, report } = item;
  const address = item.jobAddress ?? item.contactAddress;
  const allowed = getActionListConfigRecords(item, now());
  return (
    <DocumentCard
      status={{ label: findTag(tags, 'status')?.label === 'SENT' ? 'Sent' : 'Unsent' }}
      documentLabel={capitalizeAllWords(findTag(tags, 'record_type')?.label ?? '')}
      idTagLabel={findTag(tags, 'record_number')?.label.toUpperCase()}
      contactName={contact?.fullName}
      addressText={address ? getAddressString(address) : undefined}
      summary={<ApplianceTally report={report} />}
      dateLabel="Next Check Date"
      dateText={formatDate(dateOfNextCheck)}
      actionList={allowed.length > 0 && <RecordActionList item={item} allowed={allowed} />}
      onPress={() => certificates.openDetails(navigation, item.id)}
    />
  );
});

const look = { ...actionLook, height: 16, spaceBetween: 1 } as const;

function RecordActionList({ item, allowed }: Props & { allowed: CardAction[] }) {
  const [isOpen, setIsOpen] = useState(false);
  const [save, isSaving] = useSetCheckReminder();
  const { id, dateOfNextCheck } = item;
  const hasReminder = allowed.includes('ViewCheckReminder');

  function openReminder() {
    trackReminder(hasReminder ? 'Reminder clicked' : 'Set reminder started', id, item);
    setIsOpen(true);
  }
  const send = { ...useSendAction(certificates, item), ...look };
  const reminder: ActionListItem = {
    ...look,
    label: hasReminder ? getCountdown(dateOfNextCheck!, now()) : 'Set check reminder',
    icon: hasReminder ? 'hourglass' : 'calendar',
    busy: isSaving,
    // "Set" would turn into "Cancel" under the thumb.
    onPress: isSaving ? undefined : openReminder,
  };
  return (
    <>
      <ActionList
        actions={[send, ...(hasReminder || allowed.includes('SetCheckReminder') ? [reminder] : [])]}
      />
      <FormModal
        header={hasReminder ? 'A reminder is set' : 'Set check reminder'}
        isVisible={isOpen}
        onDismiss={() => setIsOpen(false)}
        dividers={false}
      >
        <ReminderOptions record={item} hasReminder={hasReminder} onSave={save} />
      </FormModal>
    </>
  );
}
