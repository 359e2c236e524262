import { useEffect } from 'react';
import { Linking, StyleSheet } from 'react-native';
import { useTradespersonDetails } from '@/api';
import { getInitials } from '@/core/initials';
import { useNavigation } from '@/core/navigation/useNavigation';
import { Avatar, Icon, Touchable } from '@/ui/kit';
import { theme } from '@/ui/theme';

/** Opens the settings drawer: the engineer's initials at the top of the main screens. */
export function SettingsButton() {
  const toggleDrawer = useToggleDrawer();
  const { data } = useTradespersonDetails();
  const initials = getInitials(data?.tradesperson?.fullName);
  return (
    <Touchable
      testID="settings-button"
      aria-label="Settings"
      onPress={toggleDrawer}
      style={styles.button}
    >
      {initials ? (
        <Avatar size="smaller" colors={{ top: action, bottom: action }}>
          {initials}
        </Avatar>
      ) : (
        <Icon name="settings" color="action" />
      )}
    </Touchable>
  );
}

function useToggleDrawer() {
  const { rawNavigation } = useNavigation();
  // Outside the drawer there is nothing to toggle.
  const { toggleDrawer } = rawNavigation as { toggleDrawer?(): void };

  useEffect(() => {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      // Covered screens keep their buttons: two of them would open and close the drawer at once.
      if (url.endsWith('/settings-drawer') && rawNavigation.isFocused()) toggleDrawer?.();
    });
    return () => subscription.remove();
  }, [rawNavigation, toggleDrawer]);

  return toggleDrawer;
}

const { space, colors } = theme.tokens;
const { action } = colors.message;
const styles = StyleSheet.create({
  button: { minHeight: 48, paddingHorizontal: space[3], justifyContent: 'center' },
});
