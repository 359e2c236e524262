import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';

export const BusyOverlay: typeof import('./BusyOverlay').BusyOverlay = ({ busy = false }) =>
  busy && <Layer />;

/** A keyboard reaches what a layer covers: the browser has to be told. */
function Layer() {
  const layer = useRef<ViewInstance>(null);

  useLayoutEffect(() => {
    const own = layer.current as unknown as HTMLElement;
    const covered = [...own.parentElement!.children].filter(
      (each): each is HTMLElement => each !== own,
    );
    const focused = document.activeElement as HTMLElement | null;
    covered.forEach((each) => (each.inert = true));
    return () => {
      covered.forEach((each) => (each.inert = false));
      if (document.activeElement === document.body) focused?.focus({ preventScroll: true });
    };
  }, []);

  return <View ref={layer} testID="busy-overlay" style={styles.layer} />;
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 200 },
});
