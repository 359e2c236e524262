import { FilterBanner } from '../kit/FilterBanner';
import { P, Strong } from '../kit/P';
import { useContactCustomer } from './useContactCustomer';

type Props = { contactId?: string; addressId?: string; onDismiss?(): void };

/** Says above a list that it shows one customer only. */
export function CustomerFilterBanner({ contactId, addressId, onDismiss }: Props) {
  const { customer, customerQuery } = useContactCustomer(contactId);
  // The list is filtered, whether or not their name is known.
  if (!customer && !customerQuery.error) return null;

  const address = customer?.customerAddresses?.find(({ address }) => address?.id === addressId);
  const { town, postcode } = address?.address ?? {};
  return (
    <FilterBanner onDismiss={onDismiss}>
      <P lineHeight={1} color="navy" align="center">
        Filtered for {customer?.contact?.fullName ?? 'one customer'}
        {(town || postcode) && ','}
        {town && <Strong> {town}</Strong>}
        {postcode && <Strong> {postcode}</Strong>}
      </P>
    </FilterBanner>
  );
}
