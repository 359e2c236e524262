import {
  createContext,
  useContext,
  type ReactElement,
  type ReactNode,
  type Ref,
  type RefObject,
} from 'react';
import {
  Animated,
  FlatList,
  RefreshControl,
  StyleSheet,
  type FlatListProps,
  type ScrollViewInstance,
  type ViewInstance,
} from 'react-native';
import { useRetry } from '@/core/data/refetch';
import { theme } from '@/ui/theme';
import { KeyboardScrollView, type KeyboardScrollViewProps } from './keyboard';
import { SPLASH_TITLE_HEIGHT, SplashTitle } from './SplashTitle';

/** Whether a pull's refresh runs, and what starts one. */
export type Refresh = readonly [isRefreshing: boolean, refresh: () => unknown];

type ScreenScroll = {
  /** Stands large at the head of the content and scrolls away with it. */
  title?: string;
  offsetY?: Animated.Value;
  refresh?: Refresh;
  footerHeight?: number;
  /** Stands after the content. */
  end?: ReactNode;
  /** For the product tour: the room in which the content scrolls, and the scroll view in it. */
  frame?: RefObject<ViewInstance | null>;
  scrollView?: RefObject<ScrollViewInstance | null>;
};

export const ScreenScrollContext = createContext<ScreenScroll>({});

/** What makes a scroll view the screen's own: it moves the header's title and refreshes when pulled. */
function useScrollProps(): Omit<KeyboardScrollViewProps, 'ref'> {
  const { offsetY, refresh, footerHeight } = useContext(ScreenScrollContext);
  const pull = useRetry(() => refresh?.[1]());
  return {
    footerHeight,
    scrollEventThrottle: 16,
    refreshControl: refresh && (
      <RefreshControl
        refreshing={refresh[0]}
        onRefresh={() => void pull()}
        tintColor={action}
        colors={[action]}
      />
    ),
    ...(offsetY && {
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: offsetY } } }], {
        useNativeDriver: false,
      }),
      // The large title rests either in full view or out of it.
      snapToOffsets: [0, SPLASH_TITLE_HEIGHT],
      snapToEnd: false,
    }),
  };
}

function LargeTitle() {
  const { title } = useContext(ScreenScrollContext);
  return title && <SplashTitle title={title} />;
}

type ScrollViewProps = { children: ReactNode; testID?: string };

export function ScreenScrollView({ children, testID }: ScrollViewProps) {
  const { end, scrollView } = useContext(ScreenScrollContext);
  return (
    <KeyboardScrollView
      {...useScrollProps()}
      ref={scrollView}
      testID={testID}
      contentContainerStyle={styles.content}
    >
      <LargeTitle />
      {children}
      {end}
    </KeyboardScrollView>
  );
}

type ListProps<Item> = FlatListProps<Item> & {
  ref?: Ref<FlatList<Item>>;
  ListHeaderComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
};

/** The list of a screen with `body="list"`. The screen's large title stands at its head. */
export function ScreenList<Item>({
  ListHeaderComponent,
  ListFooterComponent,
  ...props
}: ListProps<Item>) {
  const scroll = useScrollProps();
  const { end } = useContext(ScreenScrollContext);
  return (
    <FlatList
      {...scroll}
      renderScrollComponent={(listProps) => <KeyboardScrollView {...listProps} />}
      contentContainerStyle={styles.content}
      ListHeaderComponent={
        <>
          <LargeTitle />
          {ListHeaderComponent}
        </>
      }
      ListFooterComponent={
        <>
          {ListFooterComponent}
          {end}
        </>
      }
      {...props}
    />
  );
}

const { action } = theme.tokens.colors.message;
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
