import { Micro } from './Micro';
import { SecondaryButtonWithoutPadding } from './SecondaryButtonWithoutPadding';

/** At the top of a card whose content can be changed. */
export const EditButton = ({ onEdit }: { onEdit: () => void }) => (
  <SecondaryButtonWithoutPadding testID="job-card-edit-button" aria-label="Edit" onPress={onEdit}>
    <Micro color="action">Edit</Micro>
  </SecondaryButtonWithoutPadding>
);
