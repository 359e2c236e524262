/*
 * Ties a list's sort sheet to the header button that opens it, through one visibility flag held in
 * the hook. The current order comes in with `filters`, and a change applied in the sheet goes back
 * out through `setStateProperties`, so no copy of it lives here. The button only raises the flag,
 * so the screen has to draw `sortModal` as well as hand over `sortButton`. What the sheet reports
 * through `onSortPress` goes to analytics apart from the change itself.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useFlag } from '@/core/flags/flags';
import { getAllowedOrderByOptions } from '@/core/lists/listFilters';
import type { FiltersState } from '@/core/lists/useListFilters';
import { useRoutePartner } from '@/core/partners/partners';
import { trackEvent } from '@/core/services/analytics';
import type { HeaderButtonSpec } from '../frame/HeaderButton';
import type { FilterOption } from './Filters';
import { SortModal, type SortLabels, type SortOrder } from './SortModal';

type Options = {
  filters: FiltersState;
  labels: SortLabels;
  /** For lists that can show one type only: "all" first. */
  typeFilterOptions?: readonly FilterOption[];
  /** Has an effect only in the newer design. */
  hasApplyButton?: boolean;
};

/** The sheet for a list's order, to be drawn in its screen, and the header's button that opens it. */
export function useSortView({
  filters,
  labels,
  typeFilterOptions,
  hasApplyButton = true,
}: Options) {
  const [isVisible, setIsVisible] = useState(false);
  const isNewSorting = useFlag('newSortingAndFiltering');
  const { type, state, setStateProperties } = filters;
  const trackSorted = useTrackSorted(state.search);

  const sortModal = (
    <SortModal
      isVisible={isVisible}
      onDismiss={() => setIsVisible(false)}
      labels={labels}
      options={getAllowedOrderByOptions(state.filter, type)}
      typeFilterOptions={typeFilterOptions}
      currentOptions={state}
      hasApplyButton={isNewSorting && hasApplyButton}
      onApply={(change) => setStateProperties(change as Partial<typeof state>)}
      onSortPress={trackSorted}
    />
  );
  const sortButton: HeaderButtonSpec = {
    icon: 'sort',
    iconWidth: 20,
    iconHeight: 20,
    accessibilityLabel: 'Sort',
    onPress: () => setIsVisible(true),
  };
  return { sortModal, sortButton };
}

/**
 * Takes the last two places of a sort order's tuple: `['Date Sent (Latest First)', 'sent_DESC',
 * 'sent_at', 'desc']` is sent as key `sent_at` and order `desc`. The postcode order has null for
 * its direction.
 */
function useTrackSorted(search: string) {
  const { name } = useRoute();
  // A route with no partner name sends an empty string, so the property is there in each event.
  const { partnerName = '' } = useRoutePartner();
  return ([, , sort_key, sort_order]: SortOrder) =>
    trackEvent(`${name} sorted`, {
      screen_name: name,
      sort_key,
      sort_order,
      is_search_applied: search !== '',
      search_string: search,
      partner_name: partnerName,
    });
}
