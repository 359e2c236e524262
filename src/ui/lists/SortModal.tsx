import { useState } from 'react';
import { FormModal } from '../kit/FormModal';
import { Heading3 } from '../kit/Heading';
import { ModalOption, ModalOptionList } from '../kit/ModalOption';
import type { FilterOption } from './Filters';

/** Every order that a list may offer, as the engineer reads it and as analytics gets it. */
const sortOrders = [
  ['Date Added (Earliest First)', 'added_ASC', 'date_added', 'asc'],
  ['Date Added (Latest First)', 'added_DESC', 'date_added', 'desc'],
  ['Booking Date (Earliest First)', 'booking_date_ASC', 'date_booked_for', 'asc'],
  ['Booking Date (Latest First)', 'booking_date_DESC', 'date_booked_for', 'desc'],
  ['Date of Check (Earliest First)', 'checked_ASC', 'date_of_check', 'asc'],
  ['Date of Check (Latest First)', 'checked_DESC', 'date_of_check', 'desc'],
  ['Date Sent (Earliest First)', 'sent_ASC', 'sent_at', 'asc'],
  ['Date Sent (Latest First)', 'sent_DESC', 'sent_at', 'desc'],
  ['By Postcode (A to Z)', 'postcode', 'postcode', null],
] as const;

export type SortOrder = (typeof sortOrders)[number];

export type SortLabels = {
  header: string;
  /** Above the orders. */
  sortHeader?: string;
  /** Above the types. */
  typeFilterHeader?: string;
};
type Sorting = { orderBy: string; typeFilter: string };

type Props = {
  isVisible: boolean;
  onDismiss(): void;
  labels: SortLabels;
  /** The orders that the list allows now. */
  options: readonly string[];
  /** "all" and the types to choose from, each with its count. */
  typeFilterOptions?: readonly FilterOption[];
  currentOptions: Sorting;
  /** A press only marks; "Apply" then applies both marks. Without it, each press applies at once. */
  hasApplyButton: boolean;
  onApply(change: Partial<Sorting>): void;
  /** Told of each order that is pressed, applied or not. */
  onSortPress(order: SortOrder): void;
};

/** Chooses the order of a list, and for some lists the one type that they show. */
export function SortModal({
  isVisible,
  onDismiss,
  labels,
  options,
  typeFilterOptions,
  currentOptions,
  hasApplyButton,
  onApply,
  onSortPress,
}: Props) {
  const [orderBy, setOrderBy] = useMark(currentOptions.orderBy);
  const [typeFilter, setTypeFilter] = useMark(currentOptions.typeFilter);
  const apply = () => {
    onApply({ orderBy, typeFilter });
    onDismiss();
  };

  return (
    <FormModal
      isVisible={isVisible}
      onDismiss={onDismiss}
      dismissOnPress={!hasApplyButton}
      header={labels.header}
      dividers={false}
      hasApplyButton={hasApplyButton}
      onApplyButtonPressed={apply}
    >
      {labels.sortHeader && <Heading3>{labels.sortHeader}</Heading3>}
      <ModalOptionList>
        {sortOrders
          .filter(([, value]) => options.includes(value))
          .map((order) => (
            <ModalOption
              key={order[1]}
              title={order[0]}
              icon="tick"
              isSelected={order[1] === orderBy}
              onPress={() => {
                onSortPress(order);
                if (hasApplyButton) setOrderBy(order[1]);
                else onApply({ orderBy: order[1] });
              }}
            />
          ))}
      </ModalOptionList>
      {typeFilterOptions && labels.typeFilterHeader && (
        <Heading3>{labels.typeFilterHeader}</Heading3>
      )}
      {typeFilterOptions && (
        <ModalOptionList>
          {typeFilterOptions.map(({ value, label, total = 0 }) => (
            <ModalOption
              key={value}
              title={`${label} (${total})`}
              icon="tick"
              isSelected={value === typeFilter}
              onPress={() =>
                hasApplyButton ? setTypeFilter(value) : onApply({ typeFilter: value })
              }
            />
          ))}
        </ModalOptionList>
      )}
    </FormModal>
  );
}

/** Stays marked when the sheet closes, until the list itself changes. */
function useMark(applied: string) {
  const [mark, setMark] = useState({ applied, value: applied });
  if (mark.applied !== applied) setMark({ applied, value: applied });
  return [mark.value, (value: string) => setMark({ applied, value })] as const;
}
