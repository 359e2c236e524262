import type { ReactNode } from 'react';
import { useNavigation } from '@/core/navigation/useNavigation';
import { openMailApp } from '@/device/mailApp';
import { LogoPage } from '@/ui/frame/LogoPage';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading3 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import type { LinkMail } from './useLinkMail';

type Props = {
  mail: LinkMail;
  /** Offered once the mail is sent; without it, the way back to the login screen. */
  onChangeEmail?(): void;
  /** The input view: what stands under the logo, and at the foot. */
  children: ReactNode;
  foot?: ReactNode;
  testID: string;
};

/** The page of everybody who needs a login link. */
export function SignInPage({ mail, onChangeEmail, children, foot, testID }: Props) {
  if (mail.view === 'sent')
    return (
      <EmailSentConfirmation email={mail.sentTo} onChangeEmail={onChangeEmail} testID={testID} />
    );
  if (mail.view === 'error') return <ErrorScreen goBack={mail.backToInput} testID={testID} />;
  return (
    <LogoPage testID={testID} foot={foot}>
      {children}
    </LogoPage>
  );
}

function EmailSentConfirmation({
  email,
  onChangeEmail,
  testID,
}: Pick<Props, 'onChangeEmail' | 'testID'> & { email: LinkMail['sentTo'] }) {
  const foot = (
    <>
      <CTAButton onPress={openMailApp}>Open mail app</CTAButton>
      {onChangeEmail ? (
        <CTAButton variant="secondary" onPress={onChangeEmail} testID="change-email-button">
          Change email address
        </CTAButton>
      ) : (
        <BackToLogin />
      )}
      <GetHelp />
    </>
  );
  return (
    <LogoPage testID={testID} foot={foot}>
      {email ? (
        <>
          <P align="center" testID="email-sent-confirmation">
            Check your email! To log in, tap the button in the email we sent to this address:
          </P>
          <Heading3 align="center">{email}</Heading3>
        </>
      ) : (
        <P align="center">
          Check your email! To log in, tap the button in the email we sent to you.
        </P>
      )}
    </LogoPage>
  );
}

function ErrorScreen({ goBack, testID }: { goBack(): void; testID: string }) {
  const foot = (
    <>
      <CTAButton onPress={goBack}>Back</CTAButton>
      <GetHelp />
    </>
  );
  return (
    <LogoPage testID={testID} foot={foot}>
      <P align="center">Something went wrong.</P>
      <P align="center">Please check your email address and try again.</P>
    </LogoPage>
  );
}

export function GetHelp() {
  const { navigate } = useNavigation();
  return (
    <CTAButton variant="secondary" onPress={() => navigate('LoginHelp')} testID="login-help-button">
      Get help
    </CTAButton>
  );
}

export function BackToLogin() {
  const { navigate } = useNavigation();
  return (
    <CTAButton variant="secondary" onPress={() => navigate('Login')} testID="back-to-login-button">
      Back to login
    </CTAButton>
  );
}
