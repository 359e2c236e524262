import { StyleSheet } from 'react-native';
import { usePartners } from '@/core/partners/partners';
import { useEffectOnce } from '@/core/react/hooks';
import { trackEvent } from '@/core/services/analytics';
import type { Profile } from '@/core/session/profile';
import { EditorScreen } from '@/ui/frame/EditorScreen';
import { InfoBanner } from '@/ui/frame/InfoBanner';
import { ChoiceDropdown } from '@/ui/kit/ChoiceDropdown';
import { DecimalInput } from '@/ui/kit/DecimalInput';
import { Inline } from '@/ui/kit/Inline';
import { Input } from '@/ui/kit/Input';
import { Margin } from '@/ui/kit/layout';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { ToggleSwitch } from '@/ui/kit/ToggleSwitch';
import { theme } from '@/ui/theme';
import { ProfileEditor, type EditorProps } from './ProfileEditor';
import { trackCaptured, useProfileForm } from './useSaveProfile';

export const EditTaxDetailsScreenNew = () => (
  <ProfileEditor title="Tax Details" look="modal" Editor={TaxDetailsEditor} />
);
export const EditTaxDetailsScreen = () => (
  <ProfileEditor title="Tax Details" look="page" Editor={TaxDetailsEditor} />
);

const toFields = (profile: Profile) => ({
  // Null while never answered.
  taxEnabled: profile.taxEnabled ?? null,
  taxRegistrationNumber: profile.taxRegistrationNumber ?? '',
  taxPercentage: profile.taxPercentage ?? null,
});

/** Whether the engineer charges VAT, and how much: what new invoices and quotes start with. */
function TaxDetailsEditor({ profile, ...screen }: EditorProps) {
  useEffectOnce(() => trackEvent('Tax Details Editing Started'));
  const [draft, save] = useProfileForm(
    'tax_details',
    { profile, toFields },
    ({ taxEnabled, taxPercentage }) =>
      trackCaptured('tax_details', { is_charge_vat: taxEnabled ?? false, vat_rate: taxPercentage }),
  );
  const { value, change } = draft;

  const isNewer = screen.look === 'modal';
  const field = { semiBoldLabel: isNewer, semiBold: isNewer };
  return (
    <EditorScreen {...screen} draft={draft} save={save}>
      <Margin top={1}>
        {isNewer && <PartnerNote />}
        <Stack dividers>
          {isNewer ? (
            <Inline spreadItems align="center" style={styles.row}>
              <P weight="600">Charge VAT</P>
              <ToggleSwitch
                label="Charge VAT?"
                testID="charge-vat-slide"
                isSwitchedOn={value.taxEnabled === true}
                onPress={(taxEnabled) => change({ taxEnabled })}
              />
            </Inline>
          ) : (
            <ChoiceDropdown
              label="Charge VAT?"
              options={['Yes', 'No']}
              value={value.taxEnabled === null ? '' : value.taxEnabled ? 'Yes' : 'No'}
              onValueChange={(answer) => change({ taxEnabled: answer === 'Yes' })}
            />
          )}
          <Input
            {...field}
            label="Registration Number"
            testID="enter-vat-reg-number"
            placeholder="VAT Reg No"
            maxLength={14}
            value={value.taxRegistrationNumber}
            onValueChange={(text) => change({ taxRegistrationNumber: text })}
          />
          <DecimalInput
            {...field}
            label="VAT Rate (%)"
            testID="vat-rate"
            placeholder=""
            value={value.taxPercentage ?? undefined}
            // Nothing typed reads as 0, too.
            onValueChange={(rate) => change({ taxPercentage: rate || null })}
          />
        </Stack>
      </Margin>
    </EditorScreen>
  );
}

function PartnerNote() {
  const { canDoBWCJobs } = usePartners('cache-and-network');
  return (
    canDoBWCJobs && (
      <InfoBanner
        align="left"
        bottomMargin={10}
        title="This setting does not apply to your Brightwell Cover jobs."
        text="If you want to discuss your contract details, please get in touch with their support team."
      />
    )
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  row: {
    paddingHorizontal: space[theme.input.padding],
    paddingVertical: space[2],
    backgroundColor: colors.background[theme.input.backgroundColor],
  },
});
