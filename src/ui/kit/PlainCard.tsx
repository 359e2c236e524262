import { StyleSheet, View, type ViewProps } from 'react-native';
import { theme, type BackgroundColorKey, type BorderRadiusKey, type SpaceKey } from '@/ui/theme';
import { Card } from './Card';
import { backgroundColorStyles } from './colorStyles';

type PlainCardProps = ViewProps & {
  color?: BackgroundColorKey;
  shadow?: boolean;
  inset?: SpaceKey;
  borderRadius?: BorderRadiusKey;
  /** What lies behind the card, so that its round corners show the right colour. */
  background?: BackgroundColorKey;
  /** For a card that lies over two colours. */
  backgroundTop?: BackgroundColorKey;
  backgroundBottom?: BackgroundColorKey;
};

/** A card that brings only its shadow: the content decides about corners and space. */
export function PlainCard({
  children,
  color,
  shadow = true,
  inset,
  borderRadius,
  background,
  backgroundTop,
  backgroundBottom,
  ...view
}: PlainCardProps) {
  const top = background ?? backgroundTop;
  const bottom = background ?? backgroundBottom;
  return (
    <View {...view}>
      {top && <View style={[styles.strip, styles.top, backgroundColorStyles[top]]} />}
      {bottom && <View style={[styles.strip, styles.bottom, backgroundColorStyles[bottom]]} />}
      <Card
        color={color}
        shadow={shadow}
        rounded={false}
        style={{
          padding: inset ? space[inset] : 0,
          borderRadius: borderRadius && radii[borderRadius],
        }}
      >
        {children}
      </Card>
    </View>
  );
}

const { space, borderRadius: radii } = theme.tokens;
const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0, height: 8 },
  top: { top: -1 },
  bottom: { bottom: 0 },
});
