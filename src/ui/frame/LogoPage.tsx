import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { theme } from '@/ui/theme';
import { Logo } from '../kit/Logo';
import { ScreenToaster } from '../Toaster';
import { KeyboardScrollView } from './keyboard';

type Props = {
  /** At the foot of the page: what to do next. */
  foot?: ReactNode;
  testID?: string;
  children?: ReactNode;
};

/** A white page under the logo, for who isn't in the app yet. It has no header. */
export function LogoPage({ foot, testID, children }: Props) {
  return (
    <SafeAreaView edges={['top', 'bottom']} role="main" style={styles.page} testID={testID}>
      <KeyboardScrollView contentContainerStyle={styles.content}>
        <View style={styles.logo}>
          <Logo mode="on-light" />
        </View>
        <View style={styles.body}>{children}</View>
        {foot && <View style={styles.foot}>{foot}</View>}
      </KeyboardScrollView>
      <ScreenToaster />
    </SafeAreaView>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background.white },
  content: { flexGrow: 1, paddingHorizontal: space[4], paddingBottom: space[4] },
  logo: { alignItems: 'center', marginTop: space[8], marginBottom: space[8] },
  body: { flexGrow: 1, gap: space[4] },
  foot: { gap: space[1], marginTop: space[6] },
});
