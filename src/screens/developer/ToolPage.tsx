import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailureGuard, QueryContent, type ContentProps } from '@/ui/frame/QueryContent';
import { ScreenScrollContext, ScreenScrollView, type Refresh } from '@/ui/frame/screenScroll';
import { P } from '@/ui/kit/P';
import { theme, type MessageColorKey } from '@/ui/theme';
import { ScreenToaster } from '@/ui/Toaster';

type Props<Data> = ContentProps<Data> & { refresh?: Refresh; testID?: string };

/** A developer tool, under the platform's own header. */
export const ToolPage = <Data,>({ refresh, testID, ...content }: Props<Data>) => (
  <View role="main" testID={testID} style={styles.page}>
    <ScreenScrollContext value={{ refresh }}>
      <FailureGuard {...content}>
        <ScreenScrollView>
          <View style={styles.content}>
            <QueryContent {...content} />
          </View>
        </ScreenScrollView>
      </FailureGuard>
    </ScreenScrollContext>
    <ScreenToaster isBelowHeader />
  </View>
);

type StateWordProps = { label: ReactNode; color?: MessageColorKey; children: ReactNode };

/** "Delays are: Skipped", the state in its colour. */
export const StateWord = ({ label, color, children }: StateWordProps) => (
  <P>
    {label}: <P color={color}>{children}</P>
  </P>
);

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background.grey },
  content: { flexGrow: 1, gap: space[3], padding: space[4], paddingBottom: space[16] },
});
