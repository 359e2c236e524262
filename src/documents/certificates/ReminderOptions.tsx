import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { RecordCardRecordFragment } from '@/api/types';
import { useNavigation } from '@/core/navigation/useNavigation';
import { now } from '@/device/clock';
import { ErrorGuard } from '@/ui/frame/ErrorGuard';
import { CTAButton } from '@/ui/kit/CTAButton';
import { ModalInfoBanner } from '@/ui/kit/ModalInfoBanner';
import { Strong } from '@/ui/kit/P';
import { useOptionPress } from '@/ui/kit/Sheet';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { useDocument } from '../useDocument';
import { certificates, type Certificate } from './certificates';
import { formatReminder, getDateOfReminder, isReminderOver } from './reminder';

type Props = {
  record: RecordCardRecordFragment;
  hasReminder: boolean;
  onSave(certificate: Certificate, dateOfReminder: string | null): void;
};

/** Who is told of the next check, and what can be changed about it. Saving waits for the whole certificate. */
export function ReminderOptions({ record, hasReminder, onSave }: Props) {
  const { push } = useNavigation();
  const press = useOptionPress();
  const query = useDocument(certificates, record.id, { fetchPolicy: 'network-only' });
  const whole = query.data;
  const hasEmail = Boolean(record.contact?.emailAddress);

  function save() {
    if (!whole?.dateOfNextCheck) return;
    const day = hasReminder ? null : getDateOfReminder(whole.dateOfNextCheck);
    press(() => onSave(whole, day));
  }
  function openContact() {
    const customerId = whole?.contact?.customerId;
    press(() => (customerId ? push('ContactDetails', { customerId }) : push('Contacts')));
  }
  const setLabel = hasEmail ? 'Set reminder' : 'Set reminder for me only';

  return (
    <ErrorGuard query={query} message={certificates.texts.notLoaded}>
      <ModalInfoBanner
        infoBannerItems={getNotices(hasEmail, hasReminder && record.dateOfReminder)}
      />
      <Stack spaceBetween={3} spaceBefore={2}>
        {!hasEmail && (
          <CTAButton variant="white" onPress={openContact}>
            Add email to contact
          </CTAButton>
        )}
        <CTAButton busy={!whole} onPress={save} rootStyle={hasReminder && styles.cancel}>
          {hasReminder ? 'Cancel reminder' : setLabel}
        </CTAButton>
      </Stack>
    </ErrorGuard>
  );
}

/** With the day of the reminder, once it is set. */
function getNotices(hasEmail: boolean, day?: string | false | null) {
  const notice = (color: 'action' | 'darkOrange', labelNode: ReactNode) =>
    ({ icon: 'info', color, labelNode }) as const;
  if (!day)
    return [
      hasEmail
        ? notice(
            'action',
            'We will send you and your customer a notification 2 weeks before the due date.',
          )
        : notice(
            'darkOrange',
            'No email for customer, edit contact to send them a reminder 2 weeks before the due date.',
          ),
    ];

  const isOver = isReminderOver(day, now());
  const whom = hasEmail ? 'you and your customer' : 'you';
  const sent = notice(
    'action',
    <>
      {isOver ? `The notification to ${whom} was due on ` : `We’ll send ${whom} a notification on `}
      <Strong>{formatReminder(day)}</Strong>
    </>,
  );
  return hasEmail || isOver
    ? [sent]
    : [
        sent,
        notice(
          'darkOrange',
          'No email for customer, edit contact to also send a reminder to them.',
        ),
      ];
}

const styles = StyleSheet.create({
  cancel: { backgroundColor: theme.tokens.colors.message.error },
});
