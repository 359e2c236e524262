import { useRef, useState } from 'react';
import { StyleSheet, View, type TextInputProps } from 'react-native';
import { useDebounce } from '@/core/time/useTimers';
import { theme } from '@/ui/theme';
import { FieldArea } from './FieldArea';
import { Icon, type IconColorKey } from './Icon';
import { TextInput, type TextInputHandle } from './TextInput';
import { Touchable } from './Touchable';

type SearchBarProps = {
  /** Gets the text with every change. */
  filterItems(text: string): void;
  /** Only after a pause in the typing: for lists that ask the gateway. */
  debounceFilterItems?: boolean;
  placeholder?: string;
  initialText?: string;
  /** For a bar on a white screen. */
  switchColor?: boolean;
  trackKeyPress?: TextInputProps['onKeyPress'];
  /** Of the cross that clears the text. */
  crossOuterColor?: IconColorKey;
  crossInnerColor?: IconColorKey;
};

const PAUSE_MS = 500;

/** The search field of every list. What a text finds is up to the list. */
export function SearchBar({
  filterItems,
  debounceFilterItems = false,
  placeholder = 'Search',
  initialText = '',
  switchColor = false,
  trackKeyPress,
  crossOuterColor,
  crossInnerColor,
}: SearchBarProps) {
  const [text, setText] = useState(initialText);
  const field = useRef<TextInputHandle>(null);
  const filterSoon = useDebounce(filterItems, PAUSE_MS);

  const change = (typed: string) => {
    setText(typed);
    if (debounceFilterItems) filterSoon(typed);
    else filterItems(typed);
  };
  const clear = () => {
    setText('');
    filterSoon.cancel();
    filterItems('');
  };

  return (
    <FieldArea field={field} style={!switchColor && styles.surround}>
      <View style={[styles.row, switchColor && styles.onWhite]}>
        <Icon name="search" color="dark" />
        <TextInput
          ref={field}
          testID="search-input"
          role="searchbox"
          aria-label={placeholder}
          value={text}
          onChangeText={change}
          onKeyPress={trackKeyPress}
          placeholder={placeholder}
          placeholderTextColor={colors.message.mid}
          autoCorrect={false}
          returnKeyType="search"
          style={styles.input}
        />
        {text !== '' && (
          <Touchable aria-label="Clear search" onPress={clear}>
            <Icon
              name="crossNew"
              width={20}
              height={20}
              color={switchColor ? 'dark' : 'grey'}
              outerColor={crossOuterColor}
              innerColor={crossInnerColor}
            />
          </Touchable>
        )}
      </View>
    </FieldArea>
  );
}

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  surround: {
    paddingHorizontal: space[3],
    paddingBottom: space[3],
    backgroundColor: colors.background.splash,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space[2],
    minHeight: 44,
    paddingHorizontal: space[3],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.white,
  },
  onWhite: { backgroundColor: colors.background.light },
  // As high as the row, so that a press anywhere on it sets the caret.
  input: { flex: 1, minWidth: 0, minHeight: 44, padding: 0 },
});
