import { ActionCard } from '@/ui/kit/ActionCard';
import type { DocumentDescription } from './description';

type Props = {
  kind: DocumentDescription;
  label: string;
  onPress(): void;
  isBusy?: boolean;
};

/** At the end of a document and of its editor: deletes it. */
export const DeletionCard = ({ kind, ...card }: Props) => (
  <ActionCard
    {...card}
    icon="trash"
    color="error"
    applyBorderRadiusTop
    applyBorderRadiusBottom
    testID={`delete-${kind.word}-button`}
  />
);
