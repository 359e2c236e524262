import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { theme } from '@/ui/theme';
import { AboveKeyboard } from './keyboard';

type Props = { children: ReactNode; onHeight(height: number): void };

/** The main button's place, always in reach of the thumb. */
export function Footer({ children, onHeight }: Props) {
  return (
    <AboveKeyboard>
      <SafeAreaView
        edges={['bottom']}
        style={styles.footer}
        onLayout={(event) => onHeight(event.nativeEvent.layout.height)}
      >
        {children}
      </SafeAreaView>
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
