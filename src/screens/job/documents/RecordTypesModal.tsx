import { trackEvent } from '@/core/analytics';
import { FormModal, ModalOption, Stack } from '@/ui/kit';
import { theme } from '@/ui/theme';
import { StyleSheet } from 'react-native';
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
    <FormModal
      header="Certificate Types"
      dividers={false}
      spaceBetween={false}
      isVisible={isVisible}
      onDismiss={onDismiss}
    >
      <Stack dividers style={styles.options}>
        {types.map((type) => (
          <ModalOption key={type} title={formatRecordType(type)} onPress={() => choose(type)} />
        ))}
      </Stack>
    </FormModal>
  );
}

const styles = StyleSheet.create({
  options: { borderRadius: theme.tokens.borderRadius.large, overflow: 'hidden' },
});
