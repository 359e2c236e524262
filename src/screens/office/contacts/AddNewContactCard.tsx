import { ActionCard } from '@/ui/kit/ActionCard';

export const AddNewContactCard = ({ onPress }: { onPress(): void }) => (
  <ActionCard
    testID="add-new-contact-button"
    label="Add New Contact"
    icon="plus"
    onPress={onPress}
  />
);
