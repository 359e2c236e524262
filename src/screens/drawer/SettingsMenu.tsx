import { View } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { usePartners } from '@/core/partners/partners';
import { useCanDoPrivateJobs } from '@/core/session/AuthProvider';
import { MenuList } from '@/ui/kit/MenuList';
import { getMenu, type MenuUser } from './menu';
import { SettingsDrawerMenuSeparator } from './SettingsDrawerMenuSeparator';
import { useHeld } from './useHeld';

type Props = Pick<MenuUser, 'maxTravelTime'> & { isInUse: boolean };

/** Every way into the settings, the partner's services and help. */
export function SettingsMenu({ isInUse, maxTravelTime }: Props) {
  const navigation = useNavigation();
  const { partners, canDoBWCJobs } = usePartners();
  const hasNotifications = useFlag('enableNotificationsScreenAndTabInApp');
  const rights = {
    canDoBWCJobs: partners && canDoBWCJobs,
    canDoPrivateJobs: useCanDoPrivateJobs(),
    hasNotificationSettings: useFlag('notificationSettingsEnabled') && hasNotifications,
    hasAutobookSettings: useFlag('autobookSettingsScreen'),
    hasSkillsTrainer: useFlag('showSkillsTrainerInSettings'),
  };
  const user: MenuUser = {
    ...useHeld(rights, isInUse),
    maxTravelTime,
    bwcSettingsId: partners?.bwc?.id,
  };

  return getMenu(user).map((rows, index) => (
    <View key={rows[0].label}>
      {index === 0 && <SettingsDrawerMenuSeparator direction="bottom" />}
      <MenuList removeShadow>
        {rows.map(({ label, isShown: _isShown, value, press, ...item }) => (
          <MenuList.Item
            key={label}
            {...item}
            value={value?.(user)}
            onPress={() => press(navigation, user)}
          >
            {label}
          </MenuList.Item>
        ))}
      </MenuList>
    </View>
  ));
}
