import { useEffect, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import { theme } from '@/ui/theme';
import { P } from '../kit/P';
import { PressableOpacity } from '../kit/PressableOpacity';

export type FilterOption = { value: string; label?: string; total?: number };

type Props<Option> = {
  filterOptions: readonly Option[];
  selectedFilter?: string;
  onSelectFilter(value: string): void;
  /** For a count that its chip has to ask for: a `FilterTotal`, as a rule. */
  renderOptionTotal?(option: Option): ReactNode;
};

/** The chips above a list, each with the number of items under it. */
export function Filters<Option extends FilterOption>({
  filterOptions,
  selectedFilter,
  onSelectFilter,
  renderOptionTotal = ({ total }) => <FilterTotal total={total} />,
}: Props<Option>) {
  const { bar, place } = useScrollToSelected(selectedFilter);
  return (
    <ScrollView
      ref={bar}
      testID="filters"
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.bar}
      contentContainerStyle={styles.chips}
    >
      {filterOptions.map((option) => {
        const { value, label = value } = option;
        const isSelected = value === selectedFilter;
        return (
          <View key={value} onLayout={({ nativeEvent }) => place(value, nativeEvent.layout.x)}>
            <PressableOpacity
              testID="filter"
              role="tab"
              aria-selected={isSelected}
              onPress={() => onSelectFilter(value)}
              style={styles.touchArea}
            >
              <View testID={`filter-${label}`} style={[styles.chip, isSelected && styles.selected]}>
                <P
                  size={1}
                  color={isSelected ? 'cobalt' : 'steel'}
                  weight={isSelected ? '600' : '400'}
                >
                  {label}
                </P>
                {renderOptionTotal(option)}
              </View>
            </PressableOpacity>
          </View>
        );
      })}
    </ScrollView>
  );
}

/** The pill behind a chip's label. Before the count is known there is none. */
export function FilterTotal({ total }: { total?: number }) {
  if (total === undefined) return null;
  return (
    <View style={styles.total}>
      <P size={0} lineHeight={0} color="steel" weight="600">
        {total}
      </P>
    </View>
  );
}

/** Brings the selected chip into view: when it changes, and when the bar is laid out anew. */
function useScrollToSelected(selected?: string) {
  const isOn = useFlag('automaticFilterScrollEnabled');
  const bar = useRef<ScrollViewInstance>(null);
  const places = useRef<Record<string, number>>({});

  const show = (value = '') => {
    const x = places.current[value];
    if (isOn && x !== undefined) bar.current?.scrollTo({ x: x - SPACE_BESIDE });
  };
  // oxlint-disable-next-line react/exhaustive-deps
  useEffect(() => show(selected), [selected, isOn]);
  const place = (value: string, x: number) => {
    places.current[value] = x;
    if (value === selected) show(value);
  };
  return { bar, place };
}

const { space, colors, borderRadius } = theme.tokens;
const SPACE_BESIDE = space[3];
const styles = StyleSheet.create({
  bar: { flexGrow: 0 },
  chips: { paddingHorizontal: SPACE_BESIDE },
  touchArea: { minHeight: 44, justifyContent: 'center' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space[1],
    minHeight: 32,
    paddingHorizontal: space[3],
    borderRadius: borderRadius.circular,
  },
  selected: { backgroundColor: colors.background.white },
  total: {
    minWidth: 20,
    alignItems: 'center',
    paddingHorizontal: 6,
    borderRadius: borderRadius.circular,
    backgroundColor: colors.background.light,
  },
});
