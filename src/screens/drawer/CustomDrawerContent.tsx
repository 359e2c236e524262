import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, type ScrollViewInstance } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useDataClient } from '@/core/data/client';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { usePartners } from '@/core/partners/partners';
import { useLogout } from '@/core/session/useLogout';
import { addSkill } from '@/core/skills/addSkill';
import { useTimeout } from '@/core/time/useTimers';
import { useAppVersion } from '@/core/version/appVersion';
import { MenuList } from '@/ui/kit/MenuList';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { theme } from '@/ui/theme';
import { palette } from '@/ui/theme/palette';
import { DeveloperTools } from './DeveloperTools';
import { Integrations } from './Integrations';
import { SettingsDrawerHeader } from './SettingsDrawerHeader';
import { SettingsMenu } from './SettingsMenu';
import { useHeld } from './useHeld';

/** On a line that hangs, most of the menu needs no answer. */
const WAIT_AT_MOST_MS = 2000;

/** The settings menu. */
export function CustomDrawerContent({ isOpen }: { isOpen: boolean }) {
  const details = useTradespersonDetails({ fetchPolicy: 'cache-and-network' });
  useRefetchOnFocus(details);
  const tradesperson = details.data?.tradesperson;
  const { statusQuery } = usePartners();
  const [hasWaited, setHasWaited] = useState(false);
  useTimeout(() => setHasWaited(true), WAIT_AT_MOST_MS);
  const isLoading =
    !hasWaited && [details, statusQuery].some(({ data, loading }) => !data && loading);

  const isInUse = isOpen && !isLoading;
  const hasName = useHeld(Boolean(tradesperson), isInUse);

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
      {hasName && tradesperson && <SettingsDrawerHeader tradesperson={tradesperson} />}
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
            <SettingsMenu isInUse={isInUse} maxTravelTime={tradesperson?.maxTravelTime} />
            <Integrations isInUse={isInUse} />
            <DeveloperTools isInUse={isInUse} />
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
  const [logout, isLeaving] = useLogout('Signed Out');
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
