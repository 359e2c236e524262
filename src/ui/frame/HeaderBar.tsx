import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

type Props = {
  height: number;
  left?: ReactNode;
  right?: ReactNode;
  title?: ReactNode;
  titleOpacity?: Animated.AnimatedInterpolation<number>;
  /** The same title stands larger below: read it to nobody twice. */
  isRepeated?: boolean;
};

/** The row under every header: what leads away at the left, what can be done at the right. */
export function HeaderBar({ height, left, right, title, titleOpacity, isRepeated }: Props) {
  return (
    <View style={[styles.row, { minHeight: height }]}>
      <Side>{left}</Side>
      <Animated.View
        pointerEvents="none"
        aria-hidden={isRepeated}
        style={[styles.title, { opacity: titleOpacity }]}
      >
        {title}
      </Animated.View>
      <Side isEnd>{right}</Side>
    </View>
  );
}

/**
 * Both sides are equally wide, which keeps the title in the middle of the screen. Only a long title moves
 * out of it: each side keeps the width of its buttons.
 */
function Side({ children, isEnd }: { children: ReactNode; isEnd?: boolean }) {
  const [minWidth, setMinWidth] = useState(0);
  return (
    <View style={[styles.side, isEnd && styles.end, { minWidth }]}>
      <View
        style={styles.buttons}
        onLayout={({ nativeEvent }) => setMinWidth(nativeEvent.layout.width)}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  side: { flexGrow: 1, flexBasis: 0, flexDirection: 'row' },
  end: { justifyContent: 'flex-end' },
  buttons: { flexDirection: 'row', alignItems: 'center' },
});
