import { StyleSheet } from 'react-native';
import { theme } from '@/ui/theme';
import { Icon } from './Icon';
import { Margin } from './layout';
import { TextFieldInput } from './TextFieldInput';

type SearchBoxProps = {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
};

export function SearchBox({ value, onChangeText, placeholder = 'Search' }: SearchBoxProps) {
  return (
    <TextFieldInput
      testID="searchbox"
      role="searchbox"
      aria-label={placeholder}
      value={value}
      onChangeText={onChangeText}
      placeholder={placeholder}
      autoCapitalize="none"
      before={
        <Margin right={2}>
          <Icon name="search" color="dark" />
        </Margin>
      }
      containerStyle={styles.box}
      focusStyle={styles.focus}
    />
  );
}

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  box: {
    minHeight: 44,
    marginBottom: space[5],
    marginHorizontal: -space[1],
    paddingHorizontal: space[3],
    paddingVertical: space[2],
    borderWidth: 1,
    borderColor: colors.border.grey,
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.grey,
  },
  focus: { borderColor: colors.border.selected },
});
