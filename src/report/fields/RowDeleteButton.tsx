import { Icon } from '@/ui/kit/Icon';
import { Touchable } from '@/ui/kit/Touchable';

type Props = { label: string; onPress(): void };

/** The bin at the end of a row. */
export const RowDeleteButton = ({ label, onPress }: Props) => (
  <Touchable aria-label={label} onPress={onPress}>
    <Icon name="trash" color="dark" />
  </Touchable>
);
