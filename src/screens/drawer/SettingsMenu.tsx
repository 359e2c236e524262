import { View } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { usePartners } from '@/core/partners/partners';
import { useCanDoPrivateJobs } from '@/core/session/AuthProvider';
import { MenuList } from '@/ui/kit/MenuList';
import { getMenu, type MenuUser } from './menu';
import { SettingsDrawerMenuSeparator } from './SettingsDrawerMenuSeparator';

/** Every way into the settings, the partner's services and help. */
export function SettingsMenu({
  canDoBWCJobs,
  maxTravelTime,
}: Pick<MenuUser, 'canDoBWCJobs' | 'maxTravelTime'>) {
  const navigation = useNavigation();
  const { partners } = usePartners();
  const hasNotifications = useFlag('enableNotificationsScreenAndTabInApp');
  const user: MenuUser = {
    maxTravelTime,
    canDoBWCJobs,
    bwcSettingsId: partners?.bwc?.id,
    canDoPrivateJobs: useCanDoPrivateJobs(),
    hasNotificationSettings: useFlag('notificationSettingsEnabled') && hasNotifications,
    hasAutobookSettings: useFlag('autobookSettingsScreen'),
    hasSkillsTrainer: useFlag('showSkillsTrainerInSettings'),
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
