import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { theme } from '@/ui/theme';
import { AboveKeyboard } from './keyboard';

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

/** How far the phone's own bar lies over the foot of a screen. Above the tabs it is theirs to care for. */
function useBarBelow() {
  const { bottom } = useSafeAreaInsets();
  return useContext(BottomTabBarHeightContext) === undefined ? bottom : 0;
}

/** The last thing on a screen without a footer: what comes before it can be read and pressed. */
export function ScreenEnd() {
  const height = useBarBelow();
  return height > 0 && <View style={{ height }} />;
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
