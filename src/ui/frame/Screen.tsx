import { useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  StyleSheet,
  View,
  type ScrollViewInstance,
  type ViewInstance,
} from 'react-native';
import { theme } from '@/ui/theme';
import { ScreenToaster } from '../Toaster';
import { BusyOverlay } from './BusyOverlay';
import { Footer, ScreenEnd } from './Footer';
import { FailureGuard, QueryContent, type ContentProps } from './QueryContent';
import { ScreenScrollContext, ScreenScrollView, type Refresh } from './screenScroll';
import { SplashHeader, type SplashHeaderProps } from './SplashHeader';
import { SplashTitle } from './SplashTitle';

type ScreenProps<Data> = Omit<SplashHeaderProps, 'scrollOffsetY'> & {
  /** The title stands small in the header, in place of large above the content. */
  smallTitle?: boolean;
  /** Below the header, always in view: a search field, a banner. */
  panel?: ReactNode;
  /** Who scrolls: the screen, a `ScreenList` among the children, or nobody. */
  body?: 'scroll' | 'list' | 'fixed';
  /** Pull to refresh: the pair of `usePullToRefreshQuery`, or the `refresh` of `usePullToRefresh`. */
  refresh?: Refresh;
  /** Stands at the foot of the screen and rides on the keyboard: the main button. */
  footer?: ReactNode;
  /** Swallows every touch while something is being saved. */
  busy?: boolean;
  testID?: string;
  scrollTestID?: string;
} & ContentProps<Data>;

/** A full screen: header, loading, failure with retry, content. */
export function Screen<Data>({
  title,
  smallTitle = false,
  subTitle,
  back,
  left,
  actions,
  panel,
  body = 'scroll',
  refresh,
  footer,
  busy,
  testID,
  scrollTestID,
  ...content
}: ScreenProps<Data>) {
  const frame = useRef<ViewInstance>(null);
  const scrollView = useRef<ScrollViewInstance>(null);
  const [offsetY] = useState(() => new Animated.Value(0));
  const [footerHeight, setFooterHeight] = useState(0);
  const largeTitle = smallTitle ? undefined : title;
  const scrollsAway = largeTitle !== undefined && body !== 'fixed';
  const isWaiting = content.query !== undefined && content.query.data === undefined;

  const end = !footer && <ScreenEnd />;
  const drawn = <QueryContent {...content} spinnerID={testID && `${testID}-spinner`} />;
  const framed =
    body === 'scroll' ? (
      <ScreenScrollView testID={scrollTestID}>{drawn}</ScreenScrollView>
    ) : (
      <>
        {largeTitle && (body === 'fixed' || isWaiting) && <SplashTitle title={largeTitle} />}
        {drawn}
        {body === 'fixed' && end}
      </>
    );
  return (
    <View style={styles.screen} testID={testID}>
      <BusyOverlay busy={busy} />
      <SplashHeader
        title={body === 'fixed' && largeTitle ? undefined : title}
        scrollOffsetY={scrollsAway ? offsetY : undefined}
        subTitle={subTitle}
        back={back}
        left={left}
        actions={actions}
      />
      {panel}
      <ScreenScrollContext
        value={{
          title: largeTitle,
          offsetY: scrollsAway ? offsetY : undefined,
          refresh,
          footerHeight,
          end,
          frame,
          scrollView,
        }}
      >
        <View ref={frame} role="main" style={styles.main}>
          <FailureGuard {...content}>{framed}</FailureGuard>
        </View>
      </ScreenScrollContext>
      {footer && <Footer onHeight={setFooterHeight}>{footer}</Footer>}
      <ScreenToaster />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.tokens.colors.background.grey },
  main: { flex: 1 },
});
