import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { trackEvent } from '@/core/services/analytics';
import { useAuth } from '@/core/session/AuthProvider';
import { activeRouteName } from '@/core/stores';
import { InvertedRoundPlusIcon } from '@/ui/kit/InvertedRoundPlusIcon';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { theme } from '@/ui/theme';
import { OfficeModal } from './OfficeModal';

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

const styles = StyleSheet.create({ button: { alignItems: 'center', marginTop: 2 } });
