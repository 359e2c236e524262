import { useRenewLoginLink } from '@/api/generated/RenewLoginLink';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { CTAButton } from '@/ui/kit/CTAButton';
import { P } from '@/ui/kit/P';
import { SignInPage } from './SignInPage';
import { signedOut, useLinkMail } from './useLinkMail';

/** After an expired link: the gateway knows whom to send the next one. */
export function RenewLoginScreen() {
  const { uuid } = useRouteParams('RenewLogin');
  const { navigate } = useNavigation();
  const [renewLoginLink] = useRenewLoginLink(signedOut);
  const mail = useLinkMail({
    isComplete: () => Boolean(uuid),
    request: async () => void (await renewLoginLink({ variables: { userId: uuid } })),
  });
  const changeEmail = () => navigate('Login');

  return (
    <SignInPage mail={mail} onChangeEmail={changeEmail} testID="screen-login">
      <P>That login email has expired. Tap the button below to send a new one.</P>
      <CTAButton busy={mail.busy} onPress={mail.submit} testID="button-login-link">
        Send email
      </CTAButton>
      <CTAButton variant="secondary" onPress={changeEmail}>
        Change email address
      </CTAButton>
    </SignInPage>
  );
}
