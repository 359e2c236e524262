import { useState } from 'react';
import { View } from 'react-native';
import { useRequestLoginLink } from '@/api/generated/RequestLoginLink';
import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { whenInFront } from '@/core/navigation/whenInFront';
import { mainToasts } from '@/core/toast';
import { CTAButton } from '@/ui/kit/CTAButton';
import { P } from '@/ui/kit/P';
import { SingleLineTextInput } from '@/ui/kit/SingleLineTextInput';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { isValidEmail } from '@/ui/kit/validation';
import { InviteCard } from './InviteCard';
import { GetHelp, SignInPage } from './SignInPage';
import { signedOut, useLinkMail } from './useLinkMail';

export function LoginScreen() {
  const [email, setEmail] = useState('');
  const mayRegister = useFlag('allowTradespersonRegistration');
  const { push, rawNavigation } = useNavigation();
  const [requestLoginLink] = useRequestLoginLink(signedOut);

  const mail = useLinkMail({
    isComplete() {
      const isValid = isValidEmail(email);
      if (!isValid) mainToasts.showToast('Enter a valid email address', { mode: 'error' });
      return isValid;
    },
    async request() {
      await requestLoginLink({ variables: { emailAddress: email } });
      return email;
    },
    onAddressRefused(message) {
      // Whoever reads the help meanwhile goes on from there.
      if (mayRegister) whenInFront(rawNavigation, () => push('Registration', { email }));
      else mainToasts.showToast(message, { mode: 'error' });
    },
  });

  return (
    <SignInPage
      mail={mail}
      onChangeEmail={mail.backToInput}
      foot={!mayRegister && <InviteCard />}
      testID="login-screen"
    >
      <P>Enter the email address you’d like to use to sign in to Zervio </P>
      <View>
        <SummaryItem label="YOUR EMAIL" />
        <SingleLineTextInput
          testID="email-text"
          aria-label="Your email"
          value={email}
          onChangeText={setEmail}
          autoFocus
          textContentType="emailAddress"
          autoComplete="email"
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="next"
          onSubmitEditing={mail.submit}
        />
      </View>
      <CTAButton busy={mail.busy} onPress={mail.submit} testID="login-button">
        Next
      </CTAButton>
      <GetHelp />
    </SignInPage>
  );
}
