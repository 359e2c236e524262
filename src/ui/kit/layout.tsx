import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme, type SpaceKey } from '@/ui/theme';

const { space } = theme.tokens;

type MarginProps = {
  top?: SpaceKey;
  bottom?: SpaceKey;
  left?: SpaceKey;
  right?: SpaceKey;
  vertical?: SpaceKey;
  horizontal?: SpaceKey;
  testID?: string;
  children?: ReactNode;
};

/** Adds margins round its children; without children it keeps its neighbours apart. */
export function Margin({
  top,
  bottom,
  left,
  right,
  vertical,
  horizontal,
  testID,
  children,
}: MarginProps) {
  return (
    <View
      testID={testID}
      style={{
        marginTop: toSpace(top ?? vertical),
        marginBottom: toSpace(bottom ?? vertical),
        marginLeft: toSpace(left ?? horizontal),
        marginRight: toSpace(right ?? horizontal),
      }}
    >
      {children}
    </View>
  );
}

const toSpace = (key?: SpaceKey) => key && space[key];

export function Center({ children, testID }: { children?: ReactNode; testID?: string }) {
  return (
    <View testID={testID} style={styles.center}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
