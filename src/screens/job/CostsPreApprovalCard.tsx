import type { ComponentProps } from 'react';
import { useNavigation } from '@/core/navigation/useNavigation';
import { ActionCard } from '@/ui/kit/ActionCard';
import { P } from '@/ui/kit/P';
import type { JobDetails } from './useJobInfoScreenData';

type Props = { data: JobDetails } & Pick<
  ComponentProps<typeof ActionCard>,
  'leftIcon' | 'applyBorderRadiusTop' | 'applyBorderRadiusBottom'
>;

/** Asks the partner whether a repair's costs are covered, or tells that they are. */
export function CostsPreApprovalCard({ data, ...look }: Props) {
  const { push } = useNavigation();
  const { job, costsPreApprovalLabel, isWhole } = data;
  return (
    <ActionCard
      title="costs pre-approval"
      testID="cost-pre-approval-card"
      {...look}
      icon="arrowRight"
      label={isWhole ? costsPreApprovalLabel : <P.Skeleton characters={18} />}
      boldLabel={false}
      placeholder="Tap to start request"
      onPress={() => push('JobCostsPreApproval', { jobId: job.id })}
    />
  );
}
