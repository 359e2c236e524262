import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** How far the phone's own bar lies over the foot of a screen. Above the tabs it is theirs to care for. */
export function useBarBelow() {
  const { bottom } = useSafeAreaInsets();
  return useContext(BottomTabBarHeightContext) === undefined ? bottom : 0;
}

/** The last thing on a screen without a footer: what comes before it can be read and pressed. */
export function ScreenEnd() {
  const height = useBarBelow();
  return height > 0 && <View style={{ height }} />;
}
