import { UpdateRecordDocument } from '@/api/generated/UpdateRecord';
import { useDataClient } from '@/core/data/client';
import { EmptyAnswerError } from '@/core/data/gatewayErrors';
import { trackEvent } from '@/core/services/analytics';
import { inTime } from '@/core/writes/inTime';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { useChange } from '@/core/writes/useWrite';
import { fetchDocument } from '../useDocument';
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
  const client = useDataClient();
  const tellFailure = useTellFailure();
  const [change] = useChange(UpdateRecordDocument, {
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
  const [save, isSaving] = useAsyncAction(
    ({ id }: Pick<Certificate, 'id'>, dateOfReminder: string | null) =>
      change(id, async () => {
        const stored = await inTime(fetchDocument(certificates, id, client));
        if (!stored) throw new EmptyAnswerError('The certificate is gone');
        const form = { ...certificates.toForm(stored), dateOfReminder };
        return { id, input: certificates.toInput(form, { withAddresses: true }) };
      }),
    { onError: (error) => tellFailure(error, certificates.texts.notUpdated) },
  );
  return [save, isSaving] as const;
}
