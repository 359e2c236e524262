import { format, parseISO } from '@/core/time/dates';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { now } from '@/device/clock';
import { setSection, type Values } from '@/report/sheet/report';
import { SignatureActions } from '@/report/signature/SignatureState';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { useChangeReport } from '../useChangeReport';
import { CardButton, JobSheetCard, LockIcon } from './JobSheetCard';
import type { SectionCardProps } from './SectionSummaryCard';

/** Whether the customer has signed. Without a form it can be said that nobody could. */
export function SignatureSummary({
  job,
  section,
  values,
  state,
  isLocked,
  open,
}: SectionCardProps) {
  const changeReport = useChangeReport(job.jobSheet.id);
  const [store, isStoring] = useAsyncAction((signature: Values | null) =>
    changeReport((report) => setSection(report, section.name, signature)),
  );
  const frame = { title: 'Customer Signature', testID: `${section.type}-summary` };

  if (state.isComplete && state.isValid) {
    const hasSigned = values?.customerSignatureAvailable === true;
    const reset = isStoring ? (
      <Spinner color="action" />
    ) : (
      <CardButton title="Reset" onPress={() => void store(null)} />
    );
    return (
      <JobSheetCard
        {...frame}
        mark={hasSigned ? 'done' : 'refused'}
        action={isLocked ? <LockIcon /> : reset}
      >
        <P>
          {`Customer has ${hasSigned ? '' : 'not '}signed the job sheet `}
          {toDayText(values?.completedDate)}
        </P>
      </JobSheetCard>
    );
  }

  const refuse = () =>
    store({ customerSignatureAvailable: false, completedDate: now().toISOString() });
  return (
    <JobSheetCard {...frame} action={isLocked && <LockIcon />}>
      {!state.isReady && (
        <P color="dark">
          Please complete other sections before asking customer to sign the job sheet.
        </P>
      )}
      {state.isReady && !isLocked && (
        <SignatureActions onSign={() => open()} onUnable={() => void refuse()} isBusy={isStoring} />
      )}
    </JobSheetCard>
  );
}

const toDayText = (moment: unknown) =>
  typeof moment === 'string' ? format(parseISO(moment), 'dd/MM/yyyy') : '';
