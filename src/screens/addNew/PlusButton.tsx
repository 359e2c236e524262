import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { trackEvent } from '@/core/services/analytics';
import { useAuth } from '@/core/session/AuthProvider';
import { activeRouteName } from '@/core/stores';
import { waitMs } from '@/core/time/dates';
import { FormModal } from '@/ui/kit/FormModal';
import { InvertedRoundPlusIcon } from '@/ui/kit/InvertedRoundPlusIcon';
import { ModalOption, ModalOptionList } from '@/ui/kit/ModalOption';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { Stack } from '@/ui/kit/Stack';
import { theme, type IconName } from '@/ui/theme';

/** Stands among the tabs, but opens a sheet over whatever is on screen. */
export function PlusButton() {
  const { user } = useAuth();
  const [isVisible, setIsVisible] = useState(false);

  function open() {
    setIsVisible(true);
    trackEvent('Add New', {
      selected_screen_name: activeRouteName(),
      tradesperson_id: user?.userId ?? '',
      position: 'Main menu',
    });
  }

  return (
    <>
      <PressableOpacity
        testID="add-new-button"
        aria-label="Add New"
        onPress={open}
        style={styles.button}
      >
        <InvertedRoundPlusIcon color={theme.tokens.colors.message.action} />
      </PressableOpacity>
      <OfficeModal isVisible={isVisible} onDismiss={() => setIsVisible(false)} />
    </>
  );
}

type Props = { isVisible: boolean; onDismiss(): void };

/** The "Add New" sheet. */
function OfficeModal({ isVisible, onDismiss }: Props) {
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

type AddNewOption = { title: string; icon: IconName; onPress(): void };

/** The list of certificates asks for a type as it opens, and the next sheet needs this one gone. */
const BEFORE_NEXT_SHEET_MS = 500;

/** What an engineer can create, in the groups in which it is offered. */
function useOfficeModalConfig(): Record<'EVENT' | 'PRODUCTIVITY', AddNewOption[]> {
  const { navigate } = useNavigation();
  const showNewCreateJobFlow = useFlag('showNewCreateJobFlow');

  function addJob() {
    if (!showNewCreateJobFlow) return navigate('AddNewJob', {});
    navigate('SelectContact', { mode: 'create-job-from-contact', showAddressModal: true });
  }
  async function addCertificate() {
    await waitMs(BEFORE_NEXT_SHEET_MS);
    navigate('Records', { recordTypeModalVisible: true });
  }

  return {
    EVENT: [{ title: 'Job', icon: 'spanner', onPress: addJob }],
    PRODUCTIVITY: [
      { title: 'Contact', icon: 'contact', onPress: () => navigate('AddNewContact') },
      { title: 'Quote', icon: 'quotes', onPress: () => navigate('CreateQuote') },
      { title: 'Certificate', icon: 'records', onPress: addCertificate },
      { title: 'Invoice', icon: 'invoices', onPress: () => navigate('CreatePrivateInvoice') },
    ],
  };
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', marginTop: 2 },
});
