import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import { Card } from '@/ui/kit/Card';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading3 } from '@/ui/kit/Heading';
import { Inline } from '@/ui/kit/Inline';
import { SingleLineTextInput } from '@/ui/kit/SingleLineTextInput';
import { theme } from '@/ui/theme';
import { palette } from '@/ui/theme/palette';

const fields = [
  { label: 'Full name', value: 'Alex Example', autoComplete: 'name' },
  { label: 'Company name', value: 'Example Heating', autoComplete: 'organization' },
  {
    label: 'Email address',
    value: 'alex@example.com',
    autoComplete: 'email',
    keyboardType: 'email-address',
    autoCapitalize: 'none',
  },
  {
    label: 'Mobile phone number',
    value: '07700 900000',
    autoComplete: 'tel',
    keyboardType: 'phone-pad',
  },
] as const;

/** A sketch of what is to come: it shows nobody's profile, saves nothing, and nothing leads here. */
export function EditProfileScreen() {
  const { goBack } = useNavigation();
  return (
    <ModalScreen title="Edit profile" action={{ title: 'Done', onPress: goBack }} background="grey">
      <View style={styles.page}>
        <Card>
          <Heading3>Profile photo</Heading3>
          <Inline align="center" spreadItems>
            <View style={styles.picture} />
            <CTAButton variant="secondary" width="inline">
              Edit
            </CTAButton>
          </Inline>
        </Card>
        <Card style={styles.fields}>
          {fields.map((field) => (
            <SketchedField key={field.label} {...field} />
          ))}
        </Card>
      </View>
    </ModalScreen>
  );
}

function SketchedField({ label, value, ...input }: (typeof fields)[number]) {
  const [text, setText] = useState<string>(value);
  return (
    <>
      <Heading3>{label}</Heading3>
      <SingleLineTextInput
        autoCapitalize="words"
        {...input}
        aria-label={label}
        value={text}
        onChangeText={setText}
      />
    </>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  page: { gap: space[3], padding: space[3] },
  picture: { width: 64, height: 64, borderRadius: 32, backgroundColor: palette.teal.light },
  fields: { paddingBottom: 0 },
});
