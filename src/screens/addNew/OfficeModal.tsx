import { StyleSheet, View } from 'react-native';
import { trackEvent } from '@/core/analytics';
import { FormModal, ModalOption, Stack } from '@/ui/kit';
import { theme } from '@/ui/theme';
import { useOfficeModalConfig, type AddNewOption } from './useOfficeModalConfig';

type Props = { isVisible: boolean; onDismiss(): void };

/** The "Add New" sheet. */
export function OfficeModal({ isVisible, onDismiss }: Props) {
  const { EVENT, PRODUCTIVITY } = useOfficeModalConfig();
  return (
    <FormModal
      header="Add New"
      dividers={false}
      spaceBetween={false}
      isVisible={isVisible}
      onDismiss={onDismiss}
    >
      <Stack spaceBetween={4}>
        <Group options={EVENT} />
        <Group options={PRODUCTIVITY} />
      </Stack>
    </FormModal>
  );
}

const Group = ({ options }: { options: AddNewOption[] }) => (
  <View style={styles.group}>
    <Stack dividers>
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
    </Stack>
  </View>
);

const styles = StyleSheet.create({
  group: { borderRadius: theme.tokens.borderRadius.large, overflow: 'hidden' },
});
