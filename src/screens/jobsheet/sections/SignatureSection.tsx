import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEffectOnce } from '@/core/react/hooks';
import { now } from '@/device/clock';
import { getContactFullName, getJobPrimaryContact } from '@/jobs/primaryContact';
import type { SectionProps } from '@/report/fields/fieldProps';
import { useField } from '@/report/fields/useForm';
import { ACCEPTANCE, SignatureEntryModal } from '@/report/signature/SignatureEntryModal';
import { Field } from '@/ui/kit/Field';
import { Heading3 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { Micro } from '@/ui/kit/Micro';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { SingleLineTextInput } from '@/ui/kit/SingleLineTextInput';
import { theme } from '@/ui/theme';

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

type BoxProps = { label: string; onPress(): void };

/** The place to sign in a form. A press opens the pad. */
const SignatureBox = ({ label, onPress }: BoxProps) => (
  <PressableOpacity
    aria-label={label}
    accessibilityHint="Opens the pad to sign on"
    onPress={onPress}
    style={styles.box}
  >
    <View style={styles.cross}>
      <Icon name="cross" color="dark" width={17} height={17} />
    </View>
    <View style={styles.line} />
  </PressableOpacity>
);

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  card: { paddingVertical: space[4] },
  signature: { marginTop: space[3] },
  box: {
    justifyContent: 'flex-end',
    height: 184,
    padding: space[6],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.grey,
  },
  cross: { marginBottom: space[1] },
  line: { borderBottomWidth: 1, borderColor: colors.border.input },
});
