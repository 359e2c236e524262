import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import { mainToasts } from '@/core/toast';
import { BulkActionPanel } from '@/ui/kit/BulkActionPanel';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';

type PanelProps = {
  invoiceIds: string[];
  sendButtonLabel?: string;
  shouldShowSelectedCount?: boolean;
};

/** At the foot of a list of which invoices are being ticked: sends their reports. */
export function EmailPanel({
  invoiceIds,
  sendButtonLabel = 'Email Invoices',
  shouldShowSelectedCount = true,
}: PanelProps) {
  const { navigate } = useNavigation();
  return (
    <BulkActionPanel
      selectedCount={shouldShowSelectedCount ? invoiceIds.length : undefined}
      actions={[
        {
          title: sendButtonLabel,
          testID: 'email-multiple-documents-send-button',
          onAction() {
            if (invoiceIds.length > 0) navigate('EmailInvoices', { invoiceIds });
            else mainToasts.showToast('Select invoices to email', { mode: 'error' });
          },
        },
      ]}
    />
  );
}

type BannerProps = { partnerName?: string; categoryLabel: string };

/** Says what is being ticked, in place of the chips. */
export const SelectionBanner = ({ partnerName, categoryLabel }: BannerProps) => (
  <View style={styles.banner}>
    {partnerName && (
      <P size={1} align="center">
        {`You're looking at ${partnerName} ${categoryLabel} Invoices`}
      </P>
    )}
  </View>
);

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  banner: {
    marginTop: space[3],
    marginBottom: space[2],
    paddingVertical: space[1],
    backgroundColor: colors.background.white,
  },
});
