import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

/** While busy, an invisible layer over what stands beside it: nothing there can be pressed or typed. */
export const BusyOverlay = ({ busy = false }: { busy?: boolean }) => busy && <Layer />;

function Layer() {
  useEffect(() => Keyboard.dismiss(), []);
  return <View testID="busy-overlay" style={styles.layer} />;
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 200 },
});
