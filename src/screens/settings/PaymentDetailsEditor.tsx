import { useState, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useEffectOnce } from '@/core/react/hooks';
import { trackEvent } from '@/core/services/analytics';
import type { Profile } from '@/core/session/profile';
import { EditorScreen } from '@/ui/frame/EditorScreen';
import { Heading2 } from '@/ui/kit/Heading';
import { Input } from '@/ui/kit/Input';
import { Margin } from '@/ui/kit/layout';
import { Stack } from '@/ui/kit/Stack';
import { ProfileEditor, type EditorProps } from './ProfileEditor';
import { editSortCode, formatSortCodeInput, readDigits } from './sortCode';
import { useProfileForm } from './useSaveProfile';

export const EditPaymentDetailsScreenNew = () => (
  <ProfileEditor title="Payment Details" look="modal" Editor={PaymentDetailsEditor} />
);
export const EditPaymentDetailsScreen = () => (
  <ProfileEditor title="Payment Details" look="page" Editor={PaymentDetailsEditor} />
);

// Without a maximum length: that would count the blanks of what is pasted.
const number = { type: 'number-pad', returnKeyCloseKeyboard: true } as const;

const toFields = (profile: Profile) => ({
  bankAccountNumber: profile.bankAccountNumber ?? '',
  bankSortCode: profile.bankSortCode ?? '',
  bankAccountName: profile.bankAccountName ?? '',
  bankInstitutionName: profile.bankInstitutionName ?? '',
});

/** The bank account that invoices ask to be paid into. */
function PaymentDetailsEditor({ profile, ...screen }: EditorProps) {
  useEffectOnce(() => trackEvent('Payment Details Editing Started'));
  const [draft, save] = useProfileForm('payment_details', { profile, toFields });
  const { value, change } = draft;

  const isNewer = screen.look === 'modal';
  const field = { semiBoldLabel: isNewer, bold: isNewer };
  return (
    <EditorScreen {...screen} draft={draft} save={save}>
      {!isNewer && <Heading2 style={styles.heading}>Bank Account</Heading2>}
      <Margin top={isNewer ? 1 : undefined}>
        <Stack dividers>
          <Input
            {...field}
            {...number}
            label="Bank Account Number"
            testID="bank-account-number"
            placeholder={isNewer ? 'Must be between 6 and 8 digits long' : undefined}
            value={value.bankAccountNumber}
            onValueChange={(text) =>
              change({ bankAccountNumber: readDigits(text, value.bankAccountNumber, 8) })
            }
          />
          <SortCodeInput
            {...field}
            {...number}
            label="Bank Sort Code"
            testID="bank-sort-code"
            placeholder={isNewer ? 'Must be 6 digits long' : undefined}
            value={value.bankSortCode}
            onValueChange={(bankSortCode) => change({ bankSortCode })}
          />
          <Input
            {...field}
            label="Account Name"
            testID="bank-account-name"
            maxLength={100}
            value={value.bankAccountName}
            onValueChange={(text) => change({ bankAccountName: text })}
          />
          <Input
            {...field}
            label="Bank Name"
            testID="bank-bank-name"
            maxLength={100}
            value={value.bankInstitutionName}
            onValueChange={(text) => change({ bankInstitutionName: text })}
          />
        </Stack>
      </Margin>
    </EditorScreen>
  );
}

type Props = Omit<ComponentProps<typeof Input>, 'value' | 'onValueChange'> & {
  value: string;
  onValueChange(sortCode: string): void;
};

/** Writes the hyphens by itself, and leaves the cursor where it is. */
function SortCodeInput({ value, onValueChange, ...field }: Props) {
  const [typed, setTyped] = useState('');
  const shown = typed && formatSortCodeInput(typed) === value ? typed : value;

  function edit(text: string) {
    const edited = editSortCode(text, shown);
    setTyped(edited);
    onValueChange(formatSortCodeInput(edited));
  }
  return <Input {...field} value={shown} onValueChange={edit} onBlur={() => setTyped('')} />;
}

const styles = StyleSheet.create({
  heading: { marginHorizontal: 16, marginVertical: 20 },
});
