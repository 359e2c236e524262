import { Image, StyleSheet, View } from 'react-native';
import type { EmailTexts } from '@/documents/sending/delivery';
import { Heading3 } from '@/ui/kit/Heading';
import { Input } from '@/ui/kit/Input';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';

type Props = {
  texts: EmailTexts;
  onChange(edited: Partial<EmailTexts>): void;
  /** The address of the picture that closes the email. */
  logo?: string | null;
};

const field = {
  multiline: true,
  maxLength: 4000,
  icon: 'pencil',
  iconAlignment: 'flex-start',
} as const;

/** What the customers read. */
export const EmailText = ({ texts: { subject, body }, onChange, logo }: Props) => (
  <View style={styles.text}>
    <Heading3 style={styles.heading}>Email Text</Heading3>
    <Stack dividers>
      <Input
        {...field}
        label="Email Subject"
        returnKeyCloseKeyboard
        value={subject}
        onValueChange={(typed) => onChange({ subject: typed })}
      />
      <Input
        {...field}
        label="Email Text"
        returnKeyType="default"
        value={body}
        onValueChange={(typed) => onChange({ body: typed })}
      />
    </Stack>
    <View style={styles.rest}>
      {logo && <Image source={{ uri: logo }} resizeMode="contain" style={styles.logo} />}
    </View>
  </View>
);

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  heading: { marginHorizontal: space[4], marginBottom: space[2] },
  text: { flexGrow: 1 },
  rest: { flexGrow: 1, backgroundColor: colors.background.white },
  logo: { width: 120, height: 50, marginHorizontal: space[4], marginBottom: space[4] },
});
