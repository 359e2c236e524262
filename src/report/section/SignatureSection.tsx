import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEffectOnce } from '@/core/react/useEffectOnce';
import { now } from '@/device/clock';
import { getJobPrimaryContact, getContactFullName } from '@/jobs/primaryContact';
import { Field } from '@/ui/kit/Field';
import { Heading3 } from '@/ui/kit/Heading';
import { Micro } from '@/ui/kit/Micro';
import { SingleLineTextInput } from '@/ui/kit/SingleLineTextInput';
import { theme } from '@/ui/theme';
import { useField } from '../fields/useForm';
import { SignatureBox } from '../signature/SignatureBox';
import { ACCEPTANCE, SignatureEntryModal } from '../signature/SignatureEntryModal';
import type { SectionProps } from './SectionProps';

/** Who accepts the work, and that they did. The picture of the signature isn't kept. */
export function SignatureSection({ form, job }: SectionProps) {
  const [name, setName] = useField(form, 'customerName');
  const [isAvailable] = useField<boolean>(form, 'customerSignatureAvailable');
  useField(form, 'completedDate');
  useEffectOnce(() => {
    if (!name) form.fillIn('customerName', getContactFullName(getJobPrimaryContact(job).contact));
  });
  const [isSigning, setIsSigning] = useState(false);

  function sign() {
    form.change({ customerSignatureAvailable: true, completedDate: now().toISOString() });
    setIsSigning(false);
  }
  return (
    <Field showHeader={false} style={styles.card}>
      <Heading3>Customer name</Heading3>
      <SingleLineTextInput
        aria-label="Customer name"
        value={name ?? ''}
        onChangeText={setName}
        textContentType="name"
        autoCapitalize="words"
        returnKeyType="done"
      />
      <Heading3>Customer signature</Heading3>
      <View role="status" style={styles.signature}>
        {typeof isAvailable === 'boolean' ? (
          <Micro color="dark">
            {isAvailable ? 'Customer has signed' : 'No signature available'}
          </Micro>
        ) : (
          <SignatureBox label="Customer signature" onPress={() => setIsSigning(true)} />
        )}
      </View>
      {isSigning && (
        <SignatureEntryModal
          message={ACCEPTANCE}
          onCancel={() => setIsSigning(false)}
          onSave={sign}
        />
      )}
    </Field>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  card: { paddingVertical: space[4] },
  signature: { marginTop: space[3] },
});
