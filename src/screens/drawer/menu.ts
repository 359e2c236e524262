import type { ComponentProps } from 'react';
import { env } from '@/core/env';
import type { Navigation } from '@/core/navigation/useNavigation';
import { openWeb } from '@/device/links';
import { messenger } from '@/device/messenger';
import type { MenuList } from '@/ui/kit/MenuList';

/** What decides which rows an engineer sees. */
export type MenuUser = {
  canDoPrivateJobs: boolean;
  /** Not known yet, it shows neither the rows for the partner's engineers nor those for the others. */
  canDoBWCJobs?: boolean;
  bwcSettingsId?: string;
  maxTravelTime?: number | null;
  hasNotificationSettings: boolean;
  hasAutobookSettings: boolean;
  hasSkillsTrainer: boolean;
};

type MenuRow = Omit<ComponentProps<typeof MenuList.Item>, 'children' | 'onPress' | 'value'> & {
  label: string;
  isShown?(user: MenuUser): boolean | undefined;
  value?(user: MenuUser): string | undefined;
  press(navigation: Navigation, user: MenuUser): void;
};

const business: MenuRow[] = [
  {
    label: 'Business Info',
    testID: 'business-info-button',
    iconLeft: 'business',
    iconLeftColor: 'action',
    isShown: (user) => user.canDoPrivateJobs,
    press: ({ navigate }) => navigate('BusinessInfo'),
  },
  {
    label: 'Notifications',
    testID: 'notifications-button',
    iconLeft: 'bell',
    iconLeftColor: 'action',
    isShown: (user) => user.hasNotificationSettings,
    press: ({ navigate }) => navigate('NotificationsSettings'),
  },
];

const jobs: MenuRow[] = [
  {
    label: 'Autobook Settings',
    testID: 'autobook-settings-button',
    iconLeft: 'robot',
    iconLeftColor: 'action',
    iconRight: 'newTag',
    iconRightWidth: 50,
    iconRightOuterColor: 'orange',
    iconRightInnerColor: 'white',
    isShown: (user) => user.hasAutobookSettings && user.canDoBWCJobs,
    press: ({ navigate }) => navigate('AutobookSettings'),
  },
  {
    label: 'Autobook Availability',
    testID: 'autobook-availability-button',
    iconLeft: 'calendarMarked',
    iconLeftColor: 'purple',
    isShown: (user) => !user.hasAutobookSettings && user.canDoBWCJobs,
    press: ({ navigate }) => navigate('EditAvailability'),
  },
  {
    label: 'Drive Time Limit',
    testID: 'drive-time-limit-button',
    iconLeft: 'car',
    iconLeftColor: 'purple',
    isShown: (user) => !user.hasAutobookSettings,
    value: ({ maxTravelTime }) => (maxTravelTime ? `${maxTravelTime} mins` : undefined),
    press: ({ navigate }) => navigate('EditMaxTravelTime'),
  },
  {
    label: 'Job Durations',
    testID: 'job-durations-button',
    iconLeft: 'timer',
    iconLeftColor: 'purple',
    isShown: (user) => !user.hasAutobookSettings || user.canDoBWCJobs === false,
    press: ({ navigate }) => navigate('EditJobDurations'),
  },
];

const partner: MenuRow[] = [
  {
    label: 'Become unavailable for BWC',
    testID: 'become-unavailable-button',
    iconLeft: 'calendarUnavailable',
    iconLeftColor: 'orange',
    isShown: (user) => user.canDoBWCJobs,
    press({ navigate }, { bwcSettingsId }) {
      if (bwcSettingsId) navigate('UnavailableDays', { partnerSettingsId: bwcSettingsId });
    },
  },
  {
    label: 'Go to BWC web portal',
    iconLeft: 'computer',
    iconLeftColor: 'orange',
    iconRight: 'launch',
    isShown: (user) => user.canDoBWCJobs,
    press: () => void openWeb(env.NETWORK_PORTAL_URL),
  },
];

const help: MenuRow[] = [
  {
    label: 'Privacy',
    iconLeft: 'lockNew',
    iconLeftColor: 'success',
    press: ({ navigate }) => navigate('DataPrivacy'),
  },
  {
    label: 'Level-up your Zervio skills',
    iconLeft: 'star',
    iconLeftColor: 'mid',
    isShown: (user) => user.hasSkillsTrainer,
    press: ({ navigate }) => navigate('SkillsTrainer'),
  },
  {
    label: 'FAQ',
    iconLeft: 'help',
    iconLeftColor: 'mid',
    press: () => void messenger.presentHelpCenter(),
  },
  {
    label: 'Contact Us',
    iconLeft: 'headset',
    iconLeftColor: 'mid',
    press: () => void messenger.presentMessenger(),
  },
];

/** The blocks of rows for this engineer, without the empty ones. */
export const getMenu = (user: MenuUser) =>
  [business, jobs, partner, help]
    .map((rows) => rows.filter(({ isShown }) => !isShown || isShown(user)))
    .filter((rows) => rows.length > 0);
