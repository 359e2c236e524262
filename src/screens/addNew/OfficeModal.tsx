import { trackEvent } from '@/core/services/analytics';
import { FormModal } from '@/ui/kit/FormModal';
import { ModalOption, ModalOptionList } from '@/ui/kit/ModalOption';
import { Stack } from '@/ui/kit/Stack';
import { useOfficeModalConfig, type AddNewOption } from './useOfficeModalConfig';

type Props = { isVisible: boolean; onDismiss(): void };

/** The "Add New" sheet. */
export function OfficeModal({ isVisible, onDismiss }: Props) {
  const { EVENT, PRODUCTIVITY } = useOfficeModalConfig();
  return (
    <FormModal header="Add New" isVisible={isVisible} onDismiss={onDismiss}>
      <Stack spaceBetween={4}>
        <Group options={EVENT} />
        <Group options={PRODUCTIVITY} />
      </Stack>
    </FormModal>
  );
}

const Group = ({ options }: { options: AddNewOption[] }) => (
  <ModalOptionList>
    {options.map(({ title, icon, onPress }) => (
      <ModalOption
        key={title}
        title={title}
        icon={icon}
        onPress={() => {
          trackEvent(`${title} selected from office modal`);
          onPress();
        }}
      />
    ))}
  </ModalOptionList>
);
