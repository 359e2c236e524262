import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { AboveKeyboard } from './keyboard';
import { useBarBelow } from './ScreenEnd';

type Props = { children: ReactNode; onHeight(height: number): void };

/** The main button's place, always in reach of the thumb. */
export function Footer({ children, onHeight }: Props) {
  const barHeight = useBarBelow();
  return (
    <AboveKeyboard barHeight={barHeight}>
      <View
        style={[styles.footer, { paddingBottom: space[4] + barHeight }]}
        onLayout={(event) => onHeight(event.nativeEvent.layout.height)}
      >
        {children}
      </View>
    </AboveKeyboard>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  footer: {
    padding: space[4],
    gap: space[2],
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.border.grey,
    backgroundColor: colors.background.white,
  },
});
