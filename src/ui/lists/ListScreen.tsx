import { isValidElement, useEffect, useRef, type ReactElement, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import type { PagedList } from '@/core/lists/usePagedList';
import { theme } from '@/ui/theme';
import { CenteredScreenView } from '../frame/CenteredMessage';
import { ErrorGuard } from '../frame/ErrorGuard';
import { RetryStrip } from '../frame/RetryStrip';
import { Screen } from '../frame/Screen';
import { ScreenList } from '../frame/screenScroll';
import type { SplashHeaderProps } from '../frame/SplashHeader';
import { Spinner } from '../kit/Spinner';

type Row = { id: string };

type Props<Item extends Row> = Omit<SplashHeaderProps, 'scrollOffsetY'> & {
  /** What is in it: the items themselves, or rows made of them. */
  list: PagedList<Item>;
  /** What went wrong when the list fails. */
  failure: string;
  /** A card that draws itself anew only when the item has changed: of a long list all are asked often. */
  renderItem(item: Item): ReactElement;
  /** Chips, banners, search. They stay in view while the rows scroll. */
  controls?: ReactNode;
  /** Above the rows, and scrolls away with them. */
  above?: ReactNode;
  /** When there are no rows. */
  empty: ReactNode;
  /** In place of controls and rows: before the engineer has made the first invoice, say. */
  instead?: ReactNode;
  /** When this changes the list begins at its top again: the state of its filters. */
  beginsWith?: unknown;
  /** Stands at the foot of the screen: what can be done with the selected rows. */
  footer?: ReactNode;
  testID?: string;
  /** Sheets. */
  children?: ReactNode;
};

/** The screen of a long list: it loads more as the engineer scrolls, and keeps what is known in view. */
export function ListScreen<Item extends Row>({
  list,
  failure,
  renderItem,
  controls,
  above,
  empty,
  instead,
  beginsWith,
  children,
  ...screen
}: Props<Item>) {
  const scroller = useRef<FlatList>(null);
  useEffect(() => {
    scroller.current?.scrollToOffset({ offset: 0, animated: false });
  }, [beginsWith]);

  const rows = list.data ?? [];
  const isOutdated = list.error !== undefined && rows.length > 0;
  const head = (
    <View key="controls" style={styles.controls}>
      {controls}
      {isOutdated && <RetryStrip message={failure} error={list.error} retry={list.refetch} />}
    </View>
  );

  return (
    <Screen {...screen} smallTitle={useFlag('smallScreenTitle')} body="list" refresh={list.refresh}>
      <ScreenList<Item | ReactElement>
        ref={scroller}
        data={instead ? [] : [head, <View key="above">{above}</View>, ...rows]}
        keyExtractor={(row) => String(isValidElement(row) ? row.key : row.id)}
        renderItem={({ item: row }) =>
          isValidElement(row) ? row : <View style={styles.row}>{renderItem(row)}</View>
        }
        stickyHeaderIndices={STICKY}
        // Of a thousand rows, those a few screens away are drawn.
        initialNumToRender={6}
        windowSize={7}
        onEndReached={list.hasFailedToLoadMore ? undefined : list.loadMore}
        // Half a screen before it: the list is never seen to end where it goes on.
        onEndReachedThreshold={0.5}
        ListFooterComponent={<>{instead || <End list={list} failure={failure} empty={empty} />}</>}
        ListFooterComponentStyle={styles.end}
      />
      {children}
    </Screen>
  );
}

/** After the last row, or in place of the first. */
function End({ list, failure, empty }: Pick<Props<Row>, 'list' | 'failure' | 'empty'>) {
  const isEmpty = !list.data?.length;
  if (isEmpty && list.error)
    return (
      <ErrorGuard query={list} message={failure}>
        <View style={styles.failure} />
      </ErrorGuard>
    );
  if (list.hasFailedToLoadMore)
    return <RetryStrip message="Failed to load more" retry={async () => list.loadMore()} />;
  if (!list.data || list.isLoadingMore) return <Spinner fill />;
  return isEmpty && <CenteredScreenView>{empty}</CenteredScreenView>;
}

/** The controls, counted with the list's title. */
const STICKY = [1];

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  controls: { backgroundColor: colors.background.splash },
  row: { marginHorizontal: space[3], marginVertical: space[1] },
  end: { flexGrow: 1 },
  failure: { flexGrow: 1, minHeight: 240 },
});
