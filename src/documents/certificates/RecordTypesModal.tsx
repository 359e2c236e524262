import { trackEvent } from '@/core/services/analytics';
import { FormModal } from '@/ui/kit/FormModal';
import { ModalOption, ModalOptionList } from '@/ui/kit/ModalOption';
import { formatRecordType, useRecordTypes, type RecordType } from './recordTypes';

type Props = {
  isVisible: boolean;
  onDismiss(): void;
  onPress(type: RecordType): void;
};

/** Which kind of certificate to create. */
export function RecordTypesModal({ isVisible, onDismiss, onPress }: Props) {
  const types = useRecordTypes();
  const choose = (type: RecordType) => {
    trackEvent(`${type} selected from record type modal`);
    onPress(type);
  };

  return (
    <FormModal header="Certificate Types" isVisible={isVisible} onDismiss={onDismiss}>
      <ModalOptionList>
        {types.map((type) => (
          <ModalOption key={type} title={formatRecordType(type)} onPress={() => choose(type)} />
        ))}
      </ModalOptionList>
    </FormModal>
  );
}
