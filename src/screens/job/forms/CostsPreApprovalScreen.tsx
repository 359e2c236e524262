import { Keyboard } from 'react-native';
import { SetJobCostsPreApprovalDocument } from '@/api/generated/SetJobCostsPreApproval';
import { useJobInfo } from '@/api/generated/JobInfo';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useWrite } from '@/core/writes/useWrite';
import {
  trackJobCostPreApprovalCancelled,
  trackJobCostPreApprovalNotPossible,
  trackJobCostPreApprovalRequested,
} from '@/jobs/jobEvents';
import { FormModal } from '@/report/fields/FormModal';
import { useForm, useFormState } from '@/report/fields/useForm';
import { CTAButton } from '@/ui/kit/CTAButton';
import {
  CostsPreApprovalFields,
  getTotalCost,
  toPreApproval,
  type CostsAnswers,
} from './costsFields';
import { useCloseForm } from './useCloseForm';

/** Asks the partner to authorise a repair's costs, or tells at once that it won't. */
export function CostsPreApprovalScreen() {
  const { jobId } = useRouteParams('JobCostsPreApproval');
  const { data } = useJobInfo({ variables: { id: jobId } });
  const form = useForm();
  const close = useCloseForm(form);
  const [send, isSending] = useWrite(SetJobCostsPreApprovalDocument, {
    success: 'Costs pre-approved successfully',
    failure: 'Failed to pre-approve costs',
    onDone: close,
  });

  const canSend = useFormState(
    form,
    ({ values, errors }) => Boolean(values.totalCost) && Object.keys(errors).length === 0,
  );
  const job = { id: jobId, brand: data?.job?.brand, type: data?.job?.type };
  const isApproved = Boolean(data?.job?.metadata?.costsPreApproval?.totalCost);

  const getAnswers = () => form.getState().values as CostsAnswers;
  const request = () => {
    // Digits typed from here on would not be sent.
    Keyboard.dismiss();
    const answers = getAnswers();
    trackJobCostPreApprovalRequested(job, { value: getTotalCost(answers) });
    void send({ id: jobId, data: toPreApproval(answers) });
  };
  const cancel = () =>
    !isApproved && trackJobCostPreApprovalCancelled(job, { value: getTotalCost(getAnswers()) });
  const acceptRefusal = () => {
    const answers = getAnswers();
    const { policyCovered } = answers;
    trackJobCostPreApprovalNotPossible(job, { value: getTotalCost(answers), policyCovered });
    form.markKept();
  };

  return (
    <FormModal
      title="Costs Pre-Approval"
      form={form}
      fieldDefs={CostsPreApprovalFields}
      isBusy={isSending}
      options={{ onCancel: cancel, onAccept: acceptRefusal }}
      footer={
        canSend && (
          <CTAButton testID="submit-request-button" busy={isSending} onPress={request}>
            Submit request
          </CTAButton>
        )
      }
    />
  );
}
