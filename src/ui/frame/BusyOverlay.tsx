import { StyleSheet, View } from 'react-native';

/** While busy, an invisible layer over the whole screen that swallows every touch. */
export function BusyOverlay({ busy = false }: { busy?: boolean }) {
  return busy && <View testID="busy-overlay" style={styles.layer} />;
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 200 },
});
