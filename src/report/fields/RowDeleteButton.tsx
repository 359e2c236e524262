import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/kit/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { theme } from '@/ui/theme';

type Props = { label: string; onPress(): void };

/** The bin at the end of a row. */
export const RowDeleteButton = ({ label, onPress }: Props) => (
  <Touchable aria-label={label} onPress={onPress} noSlop style={styles.area}>
    <Icon name="trash" color="dark" />
  </Touchable>
);

const { space } = theme.tokens;
const styles = StyleSheet.create({
  // Who taps what stands before it doesn't want to delete that.
  area: { padding: space[3], paddingLeft: space[1], margin: -space[3], marginLeft: -space[1] },
});
