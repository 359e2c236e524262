import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import type { Query } from '@/api/queryResults';
import type { RecordDefinitionFragment } from '@/api/types';
import type { useDraft } from '@/core/drafts/useDraft';
import { useFlag } from '@/core/flags/flags';
import { formatISODay } from '@/core/time/dates';
import type { OpenSection } from '@/report/section/openSectionForm';
import { RetryStrip } from '@/ui/frame/RetryStrip';
import { ActionCard } from '@/ui/kit/ActionCard';
import { NotesField } from '@/ui/kit/NotesField';
import { Spinner } from '@/ui/kit/Spinner';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { CustomerInputGroup } from '../editor/CustomerInputGroup';
import { DateInput } from '../editor/DateInput';
import { LinkedJobInputGroup } from '../editor/LinkedJobInputGroup';
import { ReceivedBy } from './ReceivedBy';
import { getDateOfNextCheck, type RecordData } from './recordData';
import { formatRecordType, hasDateOfNextSafetyCheck } from './recordTypes';
import { moveNextCheck } from './reminder';
import { TitledBlock } from './TitledBlock';
import { useCertificateSections } from './useCertificateSections';

type Props = {
  draft: ReturnType<typeof useDraft<RecordData>>;
  /** What this type of certificate asks. */
  definition: Query<RecordDefinitionFragment>;
};

/** All that stands on a certificate, from the check to the signature. */
export function CertificateForm({ draft, definition }: Props) {
  const { value: form, change } = draft;
  const { recordType, dateOfCheck, dateOfNextCheck } = form;
  const hasNext = hasDateOfNextSafetyCheck(recordType);
  const canLinkJob = useFlag('linkJobToFile');
  const open = useCallback((opened?: OpenSection) => change({ opened }), [change]);
  const sections = useCertificateSections({
    definition: definition.data,
    recordType,
    report: form.report,
    onSave: (edit) => change({ report: edit(form.report) }),
    opened: form.opened,
    onOpen: open,
  });

  return (
    <Stack spaceBetween={2} style={styles.form}>
      <TitledBlock>
        <ActionCard
          title="Certificate type"
          label={formatRecordType(recordType)}
          boldLabel={false}
          testID="certificate-type-action-card"
        />
        <DateInput
          title="Date of check"
          value={dateOfCheck}
          onChange={(date) => {
            const day = formatISODay(date);
            change({
              dateOfCheck: day,
              dateOfNextCheck:
                dateOfNextCheck || !hasNext ? dateOfNextCheck : getDateOfNextCheck(day),
            });
          }}
          testID="date-of-check-input"
        />
      </TitledBlock>
      <TitledBlock title="Customer Details">
        <CustomerInputGroup
          form={form}
          onChange={change}
          hasAddresses
          picker={{ showAddressModal: true, showAddAddress: true }}
        />
      </TitledBlock>
      {canLinkJob && (
        <TitledBlock title="Linked Job">
          <LinkedJobInputGroup form={form} />
        </TitledBlock>
      )}
      {!definition.data && definition.loading && <Spinner />}
      {!definition.data && definition.error && (
        <RetryStrip
          message="Failed to load appliances and checks"
          error={definition.error}
          retry={definition.refetch}
        />
      )}
      {sections.appliances}
      {sections.riddor}
      <NotesField
        title="Details of Work carried out"
        value={form.detailsOfWorkDone ?? ''}
        onValueChange={(detailsOfWorkDone) => change({ detailsOfWorkDone })}
        marginVertical={2}
        showIcon
        testID="details-of-work-done"
      />
      <NotesField
        title="Details of Work required"
        value={form.detailsOfWorkRequired ?? ''}
        onValueChange={(detailsOfWorkRequired) => change({ detailsOfWorkRequired })}
        marginVertical={2}
        showIcon
        testID="details-of-work-required"
      />
      {sections.checks}
      {hasNext && (
        <TitledBlock
          title={recordType === 'boiler_service' ? 'Next Service Due' : 'Next Safety Check'}
          testID="next-safety-check"
        >
          <DateInput
            title="Due on or before"
            value={dateOfNextCheck}
            suggested={dateOfCheck && getDateOfNextCheck(dateOfCheck)}
            earliest={dateOfCheck}
            onChange={(date) => change(moveNextCheck(form, formatISODay(date)))}
            testID="date-of-check-input"
            pickerTestID="date-picker-next-check"
          />
        </TitledBlock>
      )}
      <TitledBlock title="Received by">
        <ReceivedBy form={form} onChange={change} />
      </TitledBlock>
      {sections.sheet}
    </Stack>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  form: { paddingHorizontal: space[3], paddingBottom: space[4] },
});
