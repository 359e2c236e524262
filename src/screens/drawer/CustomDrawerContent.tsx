import { useEffect, useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet, type ScrollViewInstance } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useDataClient } from '@/core/data/client';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { findDrafts } from '@/core/drafts/drawer';
import { leavingQuestion } from '@/core/navigation/useGoBackConfirmation';
import { usePartners } from '@/core/partners/partners';
import { trackEvent } from '@/core/services/analytics';
import { useAuth } from '@/core/session/AuthProvider';
import { addSkill } from '@/core/skills/addSkill';
import { useAppVersion } from '@/core/version/appVersion';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { saysYes } from '@/core/writes/useConfirmedWrite';
import { MenuList } from '@/ui/kit/MenuList';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { theme } from '@/ui/theme';
import { palette } from '@/ui/theme/palette';
import { DeveloperTools } from './DeveloperTools';
import { Integrations } from './Integrations';
import { SettingsDrawerHeader } from './SettingsDrawerHeader';
import { SettingsMenu } from './SettingsMenu';

/** The settings menu. */
export function CustomDrawerContent({ isOpen }: { isOpen: boolean }) {
  const details = useTradespersonDetails({ fetchPolicy: 'cache-and-network' });
  useRefetchOnFocus(details);
  const tradesperson = details.data?.tradesperson;
  // What came in later would push the rows from under the thumb.
  const { statusQuery } = usePartners();
  const isLoading = [details, statusQuery].some(({ data, loading }) => !data && loading);

  const client = useDataClient();
  useEffect(() => {
    if (isOpen) void addSkill('explore_the_menu', client);
  }, [isOpen, client]);

  const scrollView = useRef<ScrollViewInstance>(null);
  useLayoutEffect(() => {
    if (isOpen) scrollView.current?.scrollTo({ y: 0, animated: false });
  }, [isOpen]);

  return (
    <SafeAreaView edges={['top']} style={styles.menu}>
      {tradesperson && <SettingsDrawerHeader tradesperson={tradesperson} />}
      <ScrollView
        ref={scrollView}
        testID="settings-screen"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.blocks}
      >
        {isLoading ? (
          <Spinner />
        ) : (
          <>
            <SettingsMenu maxTravelTime={tradesperson?.maxTravelTime} />
            <Integrations />
            <DeveloperTools />
            <Logout />
            <Version />
          </>
        )}
      </ScrollView>
    </SafeAreaView>
  );
}

function Version() {
  const { appVersion = 'Unknown', releaseHash } = useAppVersion();
  return (
    <P color="dark" align="center" style={styles.version}>
      App version {appVersion} {releaseHash && `(${releaseHash})`}
    </P>
  );
}

function Logout() {
  const { logoutUser } = useAuth();
  const [logout, isLeaving] = useAsyncAction(async () => {
    // What isn't saved leaves the phone with its user.
    const hasUnfinished = findDrafts('').length > 0;
    if (hasUnfinished && !(await saysYes({ ...leavingQuestion, title: 'Logout?' }))) return;
    trackEvent('Signed Out');
    await logoutUser();
  });
  return (
    <MenuList color={palette.grey.lightest} removeShadow>
      <MenuList.Item
        iconLeft="logout"
        iconLeftColor="error"
        onPress={isLeaving ? undefined : logout}
      >
        <P color="error">Logout</P>
      </MenuList.Item>
    </MenuList>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  menu: { flex: 1, paddingTop: space[2], paddingHorizontal: space[2] },
  blocks: { gap: space[4] },
  version: { marginTop: space[10], marginBottom: space[16] },
});
