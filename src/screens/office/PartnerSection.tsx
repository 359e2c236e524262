import { View } from 'react-native';
import { useNavigateToJobs, useNavigateToPartnerInvoices } from '@/core/navigation/partnerLists';
import type { Partner } from '@/core/partners/partnerRules';
import { NoAccessWarning } from '@/jobs/NoAccessWarning';
import { MenuList } from '@/ui/kit/MenuList';
import type { MessageColorKey } from '@/ui/theme';
import { SectionHeading } from './SectionHeading';

type Props = {
  label: string;
  partner: Partner;
  /** Without it the section says why the partner's jobs are out of reach. */
  isAllowed?: boolean;
  iconColor: MessageColorKey;
};

/** What one partner sends: jobs, and the invoices for them. */
export function PartnerSection({ label, partner, isAllowed = true, iconColor }: Props) {
  const navigateToJobs = useNavigateToJobs();
  const navigateToInvoices = useNavigateToPartnerInvoices();
  const partnerId = partner.partnerId ?? '';
  const testID = (rows: string) => `${label.toLowerCase()}-${rows}-button`;
  const look = { iconLeftColor: iconColor, iconRight: 'arrowRight' } as const;
  return (
    <View>
      <SectionHeading title={label} />
      {isAllowed ? (
        <MenuList>
          <MenuList.Item
            {...look}
            iconLeft="jobs"
            testID={testID('jobs')}
            onPress={() => navigateToJobs({ partnerId })}
          >
            Jobs
          </MenuList.Item>
          <MenuList.Item
            {...look}
            iconLeft="invoices"
            testID={testID('invoices')}
            onPress={() => navigateToInvoices({ partnerId })}
          >
            Invoices
          </MenuList.Item>
        </MenuList>
      ) : (
        <NoAccessWarning
          messageForResolution={partner.messageForResolution}
          action={partner.availableAction}
        />
      )}
    </View>
  );
}
