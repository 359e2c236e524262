import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRegisterTradesperson } from '@/api/generated/RegisterTradesperson';
import { useRequestLoginLink } from '@/api/generated/RequestLoginLink';
import { isUnanswered } from '@/core/data/gatewayErrors';
import { useRouteParams } from '@/core/navigation/useNavigation';
import { trackEvent } from '@/core/services/analytics';
import { mainToasts } from '@/core/toast';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Input } from '@/ui/kit/Input';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { findInvalid, type Registration } from './registration';
import { BackToLogin, GetHelp, SignInPage } from './SignInPage';
import { signedOut, useLinkMail } from './useLinkMail';
import { UserRegistrationTradeSelect } from './UserRegistrationTradeSelect';

const textFields = [
  {
    name: 'emailAddress',
    label: 'Your Email',
    message: 'Please enter a valid email address',
    input: {
      testID: 'email-text',
      type: 'email-address',
      autoCapitalize: 'none',
      autoCorrect: false,
    },
  },
  {
    name: 'fullName',
    label: 'Your Full Name',
    message: 'Please enter your full name',
    input: { testID: 'name-text', autoCapitalize: 'words' },
  },
  {
    name: 'companyName',
    label: 'Your Company',
    message: 'Please enter your company name',
    input: { testID: 'company-name-text', autoCapitalize: 'words' },
  },
] as const;

export function RegistrationScreen() {
  const { email = '' } = useRouteParams('Registration');
  const [registration, setRegistration] = useState<Registration>({
    emailAddress: email,
    fullName: '',
    companyName: '',
    primaryTrade: '',
  });
  const [isChecked, setChecked] = useState(false);
  const [register] = useRegisterTradesperson(signedOut);
  const [requestLoginLink] = useRequestLoginLink(signedOut);
  /** The address whose registration got no answer. */
  const unanswered = useRef<string>(undefined);

  const invalid = findInvalid(registration);
  const mail = useLinkMail({
    isComplete() {
      setChecked(true);
      return invalid.length === 0;
    },
    async request() {
      const { emailAddress } = registration;
      await register({ variables: { input: registration } }).catch(async (error) => {
        if (isUnanswered(error)) unanswered.current = emailAddress;
        // It got there all the same, and the mail may be lost with the answer.
        else if (unanswered.current === emailAddress)
          return void (await requestLoginLink({ variables: { emailAddress } }));
        throw error;
      });
      const name = 'Registration completed';
      trackEvent(name, { email: emailAddress, selected_screen_name: name });
      return emailAddress;
    },
    onAddressRefused: (message) => mainToasts.showToast(message, { mode: 'error' }),
  });

  /** The address shows at once that it can't be right, the others once "Next" was pressed. */
  const isWrong = (name: keyof Registration) =>
    invalid.includes(name) && (isChecked || name === 'emailAddress');
  const change = (name: keyof Registration) => (value: string) =>
    setRegistration((before) => ({ ...before, [name]: value }));

  return (
    <SignInPage mail={mail} foot={<GetHelp />} testID="registration-screen">
      <P>Welcome! Enter your details to start using Zervio.</P>
      <View style={styles.fields}>
        {textFields.map(({ name, label, message, input }) => (
          <CheckedField key={name} message={isWrong(name) && message}>
            <Input
              {...input}
              label={label}
              value={registration[name]}
              onValueChange={change(name)}
              placeholder="Tap to edit"
              mandatory
              bold
              returnKeyCloseKeyboard
            />
          </CheckedField>
        ))}
        <CheckedField message={isWrong('primaryTrade') && 'Please select your main trade'}>
          <UserRegistrationTradeSelect
            trade={registration.primaryTrade}
            setTrade={change('primaryTrade')}
          />
        </CheckedField>
      </View>
      <CTAButton busy={mail.busy} onPress={mail.submit} testID="login-button">
        Next
      </CTAButton>
      <BackToLogin />
    </SignInPage>
  );
}

type Props = {
  /** What is wrong with the field, if anything. */
  message: string | false;
  children: ReactNode;
};

/** A field of a form, with its line and what it still needs. */
function CheckedField({ message, children }: Props) {
  return (
    <View>
      {children}
      <View style={[styles.line, message && styles.wrong]} />
      {message && (
        <P role="alert" color="error" style={styles.message}>
          {message}
        </P>
      )}
    </View>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  fields: { marginHorizontal: -16 },
  line: { height: 1, marginHorizontal: space[4], backgroundColor: colors.border.input },
  wrong: { backgroundColor: colors.border.error },
  message: { marginHorizontal: space[4], marginTop: space[1], fontSize: 13, lineHeight: 18 },
});
