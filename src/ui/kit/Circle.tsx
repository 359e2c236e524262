import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme, type BackgroundColorKey } from '@/ui/theme';

type CircleProps = {
  children?: ReactNode;
  /** The disc's size as a share of its content's width. */
  sizeMultiplier?: number;
  color?: BackgroundColorKey;
  shadow?: boolean;
};

/** A disc as large as its content was when it was first laid out. */
export function Circle({ children, sizeMultiplier = 1, color = 'white', shadow }: CircleProps) {
  const [contentWidth, setContentWidth] = useState<number>();
  const size = contentWidth === undefined ? undefined : contentWidth * sizeMultiplier;

  return (
    <View
      onLayout={({ nativeEvent }) =>
        setContentWidth((measured) => measured ?? nativeEvent.layout.width)
      }
      style={[
        styles.content,
        size !== undefined && {
          width: size,
          height: size,
          borderRadius: size / 2,
          backgroundColor: colors.background[color],
        },
        shadow && styles.shadow,
      ]}
    >
      {children}
    </View>
  );
}

const { colors, elevation } = theme.tokens;
const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center' },
  shadow: {
    shadowColor: colors.background.black,
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.3,
    shadowRadius: 3,
    elevation: elevation.shadow.elevation,
  },
});
