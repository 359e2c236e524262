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
  const [leftWidth, setLeftWidth] = useState(0);
  const [rightWidth, setRightWidth] = useState(0);
  // Equally wide sides keep the title in the middle of the screen. Only a long title moves out of it: each
  // side gives way down to its own buttons.
  const flexBasis = Math.max(leftWidth, rightWidth);
  return (
    <View style={[styles.row, { minHeight: height }]}>
      <View style={[styles.side, { flexBasis, minWidth: leftWidth }]}>
        <Buttons onWidth={setLeftWidth}>{left}</Buttons>
      </View>
      <Animated.View
        pointerEvents="none"
        aria-hidden={isRepeated}
        style={[styles.title, { opacity: titleOpacity }]}
      >
        {title}
      </Animated.View>
      <View style={[styles.side, styles.end, { flexBasis, minWidth: rightWidth }]}>
        <Buttons onWidth={setRightWidth}>{right}</Buttons>
      </View>
    </View>
  );
}

type ButtonsProps = { onWidth(width: number): void; children: ReactNode };

function Buttons({ onWidth, children }: ButtonsProps) {
  return (
    <View style={styles.buttons} onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  // So much readier to shrink that the title doesn't lose the fraction of a pixel that would cut it short.
  side: { flexGrow: 1, flexShrink: 1_000_000, flexDirection: 'row' },
  end: { justifyContent: 'flex-end' },
  buttons: { flexDirection: 'row', alignItems: 'center' },
});
