import { StyleSheet, View } from 'react-native';
import { FailureGuard, QueryContent, type ContentProps } from '@/ui/frame/QueryContent';
import { ScreenScrollContext, ScreenScrollView, type Refresh } from '@/ui/frame/screenScroll';
import { theme } from '@/ui/theme';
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

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background.grey },
  content: { flexGrow: 1, gap: space[3], padding: space[4], paddingBottom: space[16] },
});
