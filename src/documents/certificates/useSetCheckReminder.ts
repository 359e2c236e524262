import { UpdateRecordDocument } from '@/api/generated/UpdateRecord';
import { trackEvent } from '@/core/services/analytics';
import { EmptyAnswerError } from '@/core/writes/sendOnce';
import { useWrite } from '@/core/writes/useWrite';
import { certificates, type Certificate } from './certificates';

type Step =
  | 'Set reminder started'
  | 'Set reminder completed'
  | 'Reminder clicked'
  | 'Reminder cancelled';
type Told = {
  recordType: string;
  dateOfNextCheck?: string | null;
  contact?: { id: string } | null;
};

export const trackReminder = (
  step: Step,
  id: string,
  { recordType, dateOfNextCheck, contact }: Told,
) =>
  trackEvent(step, {
    record_id: id,
    record_type: recordType,
    date_of_next_check: dateOfNextCheck ?? '',
    contact_id: contact?.id ?? '',
  });

/** Sets or, with null, clears the day of a reminder. The gateway takes certificates only as a whole. */
export function useSetCheckReminder() {
  const [write, isSaving] = useWrite(UpdateRecordDocument, {
    success: certificates.texts.updated,
    failure: certificates.texts.notUpdated,
    check({ updateRecord }) {
      if (!updateRecord) throw new EmptyAnswerError('updateRecord');
    },
    refetch: certificates.stale,
    onDone: ({ updateRecord }, { id, input }) =>
      trackReminder(
        input.dateOfReminder ? 'Set reminder completed' : 'Reminder cancelled',
        id,
        updateRecord!,
      ),
  });
  function save(certificate: Certificate, dateOfReminder: string | null) {
    const form = { ...certificates.toForm(certificate), dateOfReminder };
    const input = certificates.toInput(form, { withAddresses: true });
    void write({ id: certificate.id, input });
  }
  return [save, isSaving] as const;
}
