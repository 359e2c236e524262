import {
  CommonActions,
  LinkingContext,
  StackActions,
  useIsFocused,
} from '@react-navigation/native';
import { use, useEffect } from 'react';
import { useAuthenticateUser } from '@/api/generated/AuthenticateUser';
import { useFlag, useFlagsLoaded } from '@/core/flags/flags';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { useEffectOnce } from '@/core/react/hooks';
import { useAuth } from '@/core/session/AuthProvider';
import { useTimeout } from '@/core/time/useTimers';
import { mainToasts } from '@/core/toast';
import { enterApp, type Leave } from '@/core/tracks/TrainTracksFlow';
import { useTrackStep } from '@/core/tracks/useTrackStep';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { now } from '@/device/clock';
import { errorReporter } from '@/device/errorReporter';
import { createErrorClass } from '@/device/errors';
import { launchLink } from '@/device/launchLink';
import { Spinner } from '@/ui/kit/Spinner';
import { readLoginToken } from './loginToken';
import { getResponseByStatus } from './refusal';
import { signedOut } from './useLinkMail';

const AuthenticationError = createErrorClass('AuthenticationError');

/** Where every start of the app begins; it leads on as soon as it knows who is there. */
export function InitialScreen() {
  const { isAuthReady, isAuthenticated } = useAuth();
  const isKnown = useFlagsLoaded() && isAuthReady;
  const isFocused = useIsFocused();

  return (
    <>
      <Spinner fill testID="entrypoint-initial-spinner" />
      {isKnown && !isAuthenticated && <SignIn />}
      {isKnown && isAuthenticated && isFocused && <EnterApp />}
    </>
  );
}

/** Trades a login link's token for a session. Without one, the engineer asks for a link. */
function SignIn() {
  const { token } = useRouteParams('Initial');
  const { loginUser } = useAuth();
  const { replace, rawNavigation } = useNavigation();
  const checksExpiry = useFlag('checkLoginTokenExpiry');
  const renewsRefused = useFlag('handleLoginTokenExpiry');
  const [authenticateUser] = useAuthenticateUser(signedOut);

  const showLogin = () => rawNavigation.dispatch(StackActions.popTo('Login'));

  const [openLink] = useAsyncAction(
    async (loginToken: string) => {
      const { userId, isExpired } = readLoginToken(loginToken, now());
      if (checksExpiry && isExpired) return replace('RenewLogin', { uuid: userId });

      launchLink.spend();
      const { data } = await authenticateUser({ variables: { loginToken } });
      await loginUser(data!.authenticateUser.refreshToken, data!.authenticateUser.accessToken);
    },
    {
      onError(error) {
        if (renewsRefused && token && getResponseByStatus([406, 422], error))
          return replace('RenewLogin', { uuid: readLoginToken(token, now()).userId });
        errorReporter.captureException(AuthenticationError.from(error, 'Failed to authenticate'));
        showLogin();
        mainToasts.showToast('Something went wrong, please try again.', { mode: 'error' });
      },
    },
  );

  useEffectOnce(() => void (token ? openLink(token) : showLogin()));
  return null;
}

/** On a bad connection the engineer rather misses a first step than the day's work. */
const WAIT_AT_MOST_MS = 5000;

function EnterApp() {
  const { next } = useRouteParams('Initial');
  const { isReady, start } = useTrackStep();
  const navigation = useNavigation();
  const links = use(LinkingContext).options;

  const leave: Leave = (from) => {
    launchLink.spend();
    const linked = next && links?.getStateFromPath?.(next, links.config);
    if (linked) from.rawNavigation.dispatch(CommonActions.reset(linked));
    else enterApp(from);
  };

  useEffect(() => {
    if (isReady) start({ ifComplete: leave });
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isReady]);
  useTimeout(() => leave(navigation), WAIT_AT_MOST_MS);
  return null;
}
