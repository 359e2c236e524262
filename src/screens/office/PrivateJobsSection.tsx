import { View } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import { useNavigateToJobs } from '@/core/navigation/partnerLists';
import { useNavigation } from '@/core/navigation/useNavigation';
import { logEventInSmartlook } from '@/core/services/analytics';
import { TourGuideZone } from '@/ui/connected/TourGuideZone';
import { HeaderButton } from '@/ui/frame/HeaderButton';
import { MenuList } from '@/ui/kit/MenuList';
import type { IconName } from '@/ui/theme';
import { SectionHeading } from './SectionHeading';

type Row = {
  label: string;
  isShown?: boolean;
  icon: IconName;
  testID: string;
  /** As the session recorder names it. */
  screen: string;
  open(): void;
};

type Props = { privatePartnerId: string; hasHeading: boolean };

/** The engineer's own customers, jobs and papers. */
export function PrivateJobsSection({ privatePartnerId, hasHeading }: Props) {
  const { navigate } = useNavigation();
  const navigateToJobs = useNavigateToJobs();
  const rows: Row[] = [
    {
      label: 'Jobs',
      icon: 'jobs',
      testID: 'private-jobs-button',
      screen: 'private jobs',
      open: () => navigateToJobs({ partnerId: privatePartnerId }),
    },
    {
      label: 'Contacts',
      isShown: useFlag('showContactsList'),
      icon: 'contact',
      testID: 'private-contacts-button',
      screen: 'private contacts',
      open: () => navigate('Contacts'),
    },
    {
      label: 'Quotes',
      isShown: useFlag('showQuotes'),
      icon: 'quotes',
      testID: 'private-quotes-button',
      screen: 'quotes',
      open: () => navigate('Quotes', {}),
    },
    {
      label: 'Certificates',
      isShown: useFlag('showRecords2'),
      icon: 'records',
      testID: 'private-records-button',
      screen: 'private records',
      open: () => navigate('Records'),
    },
    {
      label: 'Invoices',
      isShown: useFlag('showPrivateInvoices'),
      icon: 'invoices',
      testID: 'private-invoices-button',
      screen: 'private invoices',
      open: () => navigate('PrivateInvoices', { partnerId: privatePartnerId }),
    },
  ];
  const press = (screen: string, open: () => void) => () => {
    logEventInSmartlook('Button click', { screen });
    open();
  };

  return (
    <View>
      {hasHeading && (
        <SectionHeading title="Private">
          <HeaderButton
            icon="lock"
            iconColor="success"
            accessibilityLabel="Data Privacy"
            onPress={press('data privacy', () => navigate('DataPrivacy'))}
          />
        </SectionHeading>
      )}
      <TourGuideZone zoneKey="create-new-private-job">
        <MenuList>
          {rows
            .filter(({ isShown = true }) => isShown)
            .map(({ label, icon, testID, screen, open }) => (
              <MenuList.Item
                key={label}
                iconLeft={icon}
                iconLeftColor="purple"
                iconRight="arrowRight"
                testID={testID}
                onPress={press(screen, open)}
              >
                {label}
              </MenuList.Item>
            ))}
        </MenuList>
      </TourGuideZone>
    </View>
  );
}
