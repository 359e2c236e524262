import { StyleSheet } from 'react-native';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { getInitials } from '@/core/initials';
import { useNavigation } from '@/core/navigation/useNavigation';
import { theme } from '@/ui/theme';
import { Avatar } from '../kit/Avatar';
import { Icon } from '../kit/Icon';
import { Touchable } from '../kit/Touchable';

/** Opens the settings drawer: the engineer's initials at the top of the main screens. */
export function SettingsButton() {
  // Outside the drawer there is nothing to toggle.
  const { toggleDrawer } = useNavigation().rawNavigation as { toggleDrawer?(): void };
  const { data } = useTradespersonDetails();
  const initials = getInitials(data?.tradesperson?.fullName);
  return (
    <Touchable
      noSlop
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

const { space, colors } = theme.tokens;
const { action } = colors.message;
const styles = StyleSheet.create({
  button: { minHeight: 48, paddingHorizontal: space[3], justifyContent: 'center' },
});
