import { useRoute } from '@react-navigation/native';
import { useNavigation } from '@/core/navigation/useNavigation';
import { ActionCard } from '@/ui/kit/ActionCard';

/** `isLinking`: the new customer goes back to the picker, which opens as it was. */
export function AddNewContactCard({ isLinking }: { isLinking?: boolean }) {
  const { params } = useRoute();
  const { push } = useNavigation();
  return (
    <ActionCard
      testID="add-new-contact-button"
      label="Add New Contact"
      icon="plus"
      onPress={() => push('AddNewContact', { ...params, isLinking })}
    />
  );
}
