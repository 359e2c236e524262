import { StyleSheet } from 'react-native';
import { RecordReceiverType } from '@/api/types';
import { format, formatISODay, parseISO } from '@/core/time/dates';
import { now } from '@/device/clock';
import { SignatureState } from '@/report/signature/SignatureState';
import { ChoiceDropdown } from '@/ui/kit/ChoiceDropdown';
import { Input } from '@/ui/kit/Input';
import { Stack } from '@/ui/kit/Stack';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { theme } from '@/ui/theme';
import type { RecordData } from './recordData';

const positions = [
  { label: 'Tenant', value: RecordReceiverType.Tenant },
  { label: 'Landlord', value: RecordReceiverType.Landlord },
  { label: 'Agent', value: RecordReceiverType.Agent },
  { label: 'Homeowner', value: RecordReceiverType.Homeowner },
  { label: 'Other', value: RecordReceiverType.Other },
];

type Props = { form: RecordData; onChange(patch: Partial<RecordData>): void };

/** Who takes the certificate. Their signature is sent with it, not before. */
export function ReceivedBy({ form, onChange }: Props) {
  const { receiverSignatureDate: signedOn, signature } = form;
  return (
    <Stack dividers>
      <Input
        label="Name"
        value={form.receiverName ?? ''}
        onValueChange={(receiverName) => onChange({ receiverName })}
        autoCapitalize="words"
        testID="record-received-by-name"
      />
      <ChoiceDropdown
        label="Position"
        options={positions}
        value={form.receiverType}
        onValueChange={(type) => onChange({ receiverType: type as RecordReceiverType })}
        testID="record-received-by-position"
      />
      <Stack spaceBetween={3} testID="signature" style={styles.signature}>
        <SummaryItem label="Signature" />
        <SignatureState
          day={signedOn ? format(parseISO(signedOn), 'dd/MM/yyyy') : undefined}
          isSigned={Boolean(signature)}
          onSigned={(signature) =>
            onChange({ receiverSignatureDate: formatISODay(now()), signature })
          }
          onUnable={() => onChange({ receiverSignatureDate: formatISODay(now()), signature: null })}
          onReset={() => onChange({ receiverSignatureDate: null, signature: null })}
        />
      </Stack>
    </Stack>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  signature: { padding: space[4], backgroundColor: colors.background.white },
});
