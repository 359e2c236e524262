import { memo, useState } from 'react';
import type { RecordCardRecordFragment } from '@/api/types';
import { useNavigation } from '@/core/navigation/useNavigation';
import { formatDate } from '@/core/time/dates';
import { getAddressString } from '@/customers/addresses';
import { now } from '@/device/clock';
import { capitalizeAllWords, findTag } from '@/jobs/labels';
import { ActionList, type ActionListItem } from '@/ui/kit/ActionList';
import { CircleWithCount } from '@/ui/kit/CircleWithCount';
import { FormModal } from '@/ui/kit/FormModal';
import { Inline } from '@/ui/kit/Inline';
import { theme } from '@/ui/theme';
import { actionLook, DocumentCard } from '../card/DocumentCard';
import { useSendAction } from '../sending/openSending';
import { groupAppliancesBySafety, SAFETY_COLORS } from '../summary/appliances';
import { certificates } from './certificates';
import { getActionListConfigRecords, getCountdown, type CardAction } from './reminder';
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

/** How many of a certificate's appliances are safe, and how many aren't. */
const ApplianceTally = ({ report }: { report?: any }) => (
  <Inline align="center" spaceBetween={2}>
    {groupAppliancesBySafety(report).map(({ group, count, name }) => (
      <CircleWithCount
        key={group}
        role="img"
        aria-label={name}
        align="center"
        textValue={count}
        backgroundColor={theme.tokens.colors.message[SAFETY_COLORS[group]]}
      />
    ))}
  </Inline>
);
