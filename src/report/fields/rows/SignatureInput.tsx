import { StyleSheet } from 'react-native';
import { useDataClient } from '@/core/data/client';
import { format } from '@/core/time/dates';
import { now } from '@/device/clock';
import { Stack } from '@/ui/kit/Stack';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { theme } from '@/ui/theme';
import type { Signature } from '../../sheet/reportSection';
import { SignatureState } from '../../signature/SignatureState';
import { uploadImage } from '../../uploads/uploadImage';
import type { FieldProps } from '../fieldProps';
import { useField } from '../useForm';

/** Reports have one signature in a section, always under this name. */
const NAME = 'signature';

/** The customer's signature, stored as soon as it is drawn. */
export function SignatureInput({ form, field }: FieldProps) {
  const client = useDataClient();
  const [signature, setSignature] = useField<Signature | undefined>(form, NAME);
  const setToday = (url?: string) =>
    setSignature({ signatureDate: format(now(), 'dd/MM/yyyy'), url });
  return (
    <Stack spaceBetween={2} style={styles.row}>
      <SummaryItem label={field.title} />
      <SignatureState
        day={signature?.signatureDate}
        isSigned={Boolean(signature?.url)}
        upload={(picture) => uploadImage(client, 'jobSheetSignature', picture)}
        onSigned={(_, url) => setToday(url)}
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
