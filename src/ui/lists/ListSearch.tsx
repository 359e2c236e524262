import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import type { FiltersState } from '@/core/lists/useListFilters';
import { SearchBar } from '../kit/SearchBar';

type Props = {
  filters: FiltersState;
  placeholder: string;
  trackKeyPress?: TextInputProps['onKeyPress'];
};

/** The search of a list that asks the gateway. */
export function ListSearch({ filters, placeholder, trackKeyPress }: Props) {
  const { search } = filters.state;
  const [field, setField] = useState({ said: search, number: 0 });
  // The screen has changed the search itself: a new field shows it.
  if (field.said !== search) setField({ said: search, number: field.number + 1 });

  return (
    <SearchBar
      key={field.number}
      initialText={search}
      placeholder={placeholder}
      trackKeyPress={trackKeyPress}
      debounceFilterItems
      filterItems={(text) => {
        setField({ ...field, said: text });
        filters.setStateProperties({ search: text });
      }}
    />
  );
}
