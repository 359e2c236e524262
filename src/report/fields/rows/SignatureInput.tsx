import { StyleSheet } from 'react-native';
import { format } from '@/core/time/dates';
import { now } from '@/device/clock';
import type { ImageFile } from '@/device/images';
import { Stack } from '@/ui/kit/Stack';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { theme } from '@/ui/theme';
import type { Signature } from '../../sheet/onePageSection';
import { SignatureState } from '../../signature/SignatureState';
import type { FieldProps } from '../fieldProps';
import { useField } from '../useForm';

/** A section has one signature, always under this name. */
const NAME = 'signature';

/** The customer's signature. It is sent with its section, not before. */
export function SignatureInput({ form, field }: FieldProps) {
  const [signature, setSignature] = useField<Signature | undefined>(form, NAME);
  const setToday = (drawing?: ImageFile) =>
    setSignature({ signatureDate: format(now(), 'dd/MM/yyyy'), drawing });
  return (
    <Stack spaceBetween={2} style={styles.row}>
      <SummaryItem label={field.title} />
      <SignatureState
        day={signature?.signatureDate}
        isSigned={Boolean(signature?.url ?? signature?.drawing)}
        onSigned={setToday}
        onUnable={() => setToday()}
        onReset={() => setSignature(undefined)}
      />
    </Stack>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  row: { padding: space[4], backgroundColor: colors.background.white },
});
