import { StyleSheet } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import { Screen } from '@/ui/frame/Screen';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';

const rows = [
  {
    title: 'Company Logo',
    label:
      "See or update your company's logo. We'll include this to your communication materials you share with your customers, like quotes, invoices, and certificates.",
    icon: 'companyLogo',
    route: 'EditCompanyLogoNew',
  },
  {
    title: 'Payment Details',
    label: 'See or edit your bank account information to be included in your invoices.',
    icon: 'paymentDetails',
    route: 'EditPaymentDetailsScreenNew',
    testID: 'payment-details-button',
  },
  {
    title: 'Tax Details',
    label: 'Manage your tax details like VAT charge and rate, or registration number.',
    icon: 'taxDetails',
    route: 'EditTaxDetailsScreenNew',
    testID: 'tax-details-button',
  },
  {
    title: 'Signature',
    label: 'Add or edit your signature.',
    icon: 'signature',
    route: 'EditSignatureNew',
  },
] as const;

/** What invoices, quotes and certificates say about the engineer's business. */
export function BusinessInfoScreen() {
  const { navigate } = useNavigation();
  return (
    <Screen title="Business Info" back>
      <Stack dividers>
        {rows.map(({ icon, route, ...row }) => (
          <ActionCard
            key={route}
            {...row}
            titleColor="black"
            titleStyle={styles.title}
            color="dark"
            boldLabel={false}
            labelStyle={styles.label}
            leftIcon={icon}
            leftIconHeight={20}
            icon="arrowRight"
            iconHeight={20}
            rightIconWidth={20}
            rightIconMarginLeft={48}
            onPress={() => navigate(route)}
          />
        ))}
      </Stack>
    </Screen>
  );
}

const { typography } = theme.tokens;
const styles = StyleSheet.create({
  title: {
    marginBottom: 2,
    fontSize: typography.fontSize[2],
    fontWeight: typography.fontWeight.semiBold,
    textTransform: 'none',
  },
  label: { fontSize: 13, lineHeight: 18 },
});
