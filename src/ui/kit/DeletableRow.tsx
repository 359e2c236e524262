import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { theme } from '@/ui/theme';
import { P, Strong } from './P';
import { PressableOpacity } from './PressableOpacity';

type DeletableRowProps = {
  onDelete(): void;
  children: ReactNode;
};

/**
 * A row that slides to the left, off a button that deletes it. Not everybody can swipe: the row needs
 * another button for it, which is the one for keys and screen readers.
 */
export function DeletableRow({ onDelete, children }: DeletableRowProps) {
  // Until it is measured, the button waits beyond the screen's edge.
  const [width, setWidth] = useState(useWindowDimensions().width);
  return (
    <ScrollView
      horizontal
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      snapToOffsets={[0, BUTTON_WIDTH]}
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <View style={{ width }}>{children}</View>
      <PressableOpacity aria-hidden tabIndex={-1} onPress={onDelete} style={styles.button}>
        <P color="white" size={1}>
          <Strong>DELETE</Strong>
        </P>
      </PressableOpacity>
    </ScrollView>
  );
}

const BUTTON_WIDTH = 72;
const styles = StyleSheet.create({
  button: {
    width: BUTTON_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.tokens.colors.background.error,
  },
});
