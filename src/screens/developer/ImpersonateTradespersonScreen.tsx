import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImpersonateUserDocument } from '@/api/generated/ImpersonateUser';
import { useDataClient } from '@/core/data/client';
import { useAuth } from '@/core/session/AuthProvider';
import { useCancelImpersonation, useImpersonate } from '@/core/session/impersonation';
import { mainToasts } from '@/core/toast';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { Screen } from '@/ui/frame/Screen';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Input } from '@/ui/kit/Input';
import { theme } from '@/ui/theme';

/** Staff sign in as an engineer, to see what the engineer sees, and come back. */
export function ImpersonateTradespersonScreen() {
  const client = useDataClient();
  const tellFailure = useTellFailure();
  const isImpersonated = Boolean(useAuth().user?.extraClaims.ipb);
  const [emailAddress, setEmailAddress] = useState('');

  const impersonate = useImpersonate();
  const [login, isSigningIn] = useAsyncAction(
    async () => {
      const { data } = await client.mutate({
        mutation: ImpersonateUserDocument,
        variables: { emailAddress },
      });
      await impersonate(data!.impersonateUser);
      mainToasts.showToast(`Logged in as ${emailAddress}`, { mode: 'success' });
    },
    { onError: (error) => tellFailure(error, `Could not login as ${emailAddress}`) },
  );
  const [restoreTPAccess] = useCancelImpersonation();
  const [restore, isRestoring] = useAsyncAction(restoreTPAccess);

  return (
    <Screen
      title="Impersonate User"
      back={{ accessibilityLabel: 'Back to settings' }}
      actions={isImpersonated ? [] : [{ title: 'Login', onPress: login, isBusy: isSigningIn }]}
      busy={isSigningIn}
    >
      {isImpersonated ? (
        <View style={styles.room}>
          <CTAButton busy={isRestoring} onPress={restore}>
            Restore original access
          </CTAButton>
        </View>
      ) : (
        <Input
          label="Email address"
          type="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          value={emailAddress}
          onValueChange={setEmailAddress}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ room: { padding: theme.tokens.space[4] } });
