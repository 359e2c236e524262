import { StyleSheet, View } from 'react-native';
import { env } from '@/core/env';
import { useRefreshFlags } from '@/core/flags/FeatureFlagsProvider';
import { useFlags } from '@/core/flags/flags';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import type { FlagValue } from '@/device/flagClient';
import { openWeb } from '@/device/links';
import { Card } from '@/ui/kit/Card';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading3 } from '@/ui/kit/Heading';
import { Inline } from '@/ui/kit/Inline';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { ToolPage } from './ToolPage';

/** What the flag service says of whoever is signed in. */
export function FeatureFlagsScreen() {
  const flags = useFlags();
  const [refresh, isRefreshing] = useAsyncAction(useRefreshFlags());
  return (
    <ToolPage>
      <Card>
        <Stack dividers spaceBetween={4}>
          <Heading3>Flags and settings</Heading3>
          {Object.keys(flags)
            .sort()
            .map((key) => (
              <Inline key={key} spreadItems spaceBetween={2}>
                <View style={styles.key}>
                  <P>{key}</P>
                </View>
                <Value value={flags[key]} />
              </Inline>
            ))}
        </Stack>
      </Card>
      <Card>
        <Stack spaceBetween={3}>
          <Heading3>Controls</Heading3>
          <CTAButton busy={isRefreshing} onPress={refresh}>
            Force update flags
          </CTAButton>
          <CTAButton onPress={() => void openWeb(env.CONFIGCAT_DASHBOARD_URL)}>
            Open ConfigCat
          </CTAButton>
        </Stack>
      </Card>
    </ToolPage>
  );
}

const Value = ({ value }: { value: FlagValue }) =>
  typeof value === 'boolean' ? (
    <P color={value ? 'action' : 'error'}>{value ? 'ON' : 'OFF'}</P>
  ) : (
    <P>{String(value)}</P>
  );

const styles = StyleSheet.create({ key: { flex: 1 } });
