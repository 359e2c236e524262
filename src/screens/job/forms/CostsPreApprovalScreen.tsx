import type { ApolloClient } from '@apollo/client';
import { JobInfoDocument, useJobInfo } from '@/api/generated/JobInfo';
import { SetJobCostsPreApprovalDocument } from '@/api/generated/SetJobCostsPreApproval';
import type { SetJobCostsPreApproval, SetJobCostsPreApprovalVariables } from '@/api/types';
import { fetchNow } from '@/core/data/refetch';
import type { Before } from '@/core/drafts/unanswered';
import { useRouteParams } from '@/core/navigation/useNavigation';
import { useWrite } from '@/core/writes/useWrite';
import {
  trackJobCostPreApprovalCancelled,
  trackJobCostPreApprovalNotPossible,
  trackJobCostPreApprovalRequested,
} from '@/jobs/jobEvents';
import { FormScreen } from '@/report/fields/FormScreen';
import { useForm, useFormState } from '@/report/fields/useForm';
import { CTAButton } from '@/ui/kit/CTAButton';
import {
  CostsPreApprovalFields,
  getTotalCost,
  toPreApproval,
  type CostsAnswers,
} from './costsFields';

/** Asks the partner to authorise a repair's costs, or tells at once that it won't. */
export function CostsPreApprovalScreen() {
  const { jobId } = useRouteParams('JobCostsPreApproval');
  const { data } = useJobInfo({ variables: { id: jobId } });
  const form = useForm();
  const [send] = useWrite(SetJobCostsPreApprovalDocument, {
    success: 'Costs pre-approved successfully',
    failure: 'Failed to pre-approve costs',
    findMade: findApproved,
  });

  const canSend = useFormState(
    form,
    ({ values, errors }) => Boolean(values.totalCost) && Object.keys(errors).length === 0,
  );
  const job = { id: jobId, brand: data?.job?.brand, type: data?.job?.type };
  const isApproved = Boolean(data?.job?.metadata?.costsPreApproval?.totalCost);

  const getAnswers = () => form.getState().values as CostsAnswers;
  const request = () => {
    const answers = getAnswers();
    trackJobCostPreApprovalRequested(job, { value: getTotalCost(answers) });
    return send({ id: jobId, data: toPreApproval(answers) });
  };
  const cancel = () =>
    !isApproved && trackJobCostPreApprovalCancelled(job, { value: getTotalCost(getAnswers()) });
  const acceptRefusal = () => {
    const answers = getAnswers();
    const { policyCovered } = answers;
    trackJobCostPreApprovalNotPossible(job, { value: getTotalCost(answers), policyCovered });
    form.discard();
  };

  return (
    <FormScreen
      title="Costs Pre-Approval"
      form={form}
      fieldDefs={CostsPreApprovalFields}
      save={request}
      onBack={cancel}
      options={{ onAccept: acceptRefusal }}
      footer={(save, isSending) =>
        canSend && (
          <CTAButton testID="submit-request-button" busy={isSending} onPress={save}>
            Submit request
          </CTAButton>
        )
      }
    />
  );
}

/** After a lost answer: whether these costs are approved. */
async function findApproved(
  { id, data }: SetJobCostsPreApprovalVariables,
  _before: Before,
  client: ApolloClient,
): Promise<SetJobCostsPreApproval | undefined> {
  const job = (await fetchNow(client, JobInfoDocument, { id }))?.job;
  return job?.metadata?.costsPreApproval?.totalCost === data.totalCost
    ? { setJobCostsPreApproval: { __typename: 'SetJobCostsPreApprovalMutationResult', job } }
    : undefined;
}
