import { useState } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { theme, type SpaceKey } from '@/ui/theme';

type Props = { uri: string; size?: SpaceKey; label?: string };

/** A small picture. Its place is grey until it has loaded. */
export function Thumbnail({ uri, size = 12, label = 'Photo' }: Props) {
  const [isLoading, setIsLoading] = useState(true);
  const side = { width: space[size], height: space[size] };
  return (
    <View style={[styles.picture, side]}>
      <Image
        source={{ uri }}
        aria-label={label}
        onLoadEnd={() => setIsLoading(false)}
        style={side}
      />
      {isLoading && <GreekThumbnail style={StyleSheet.absoluteFill} />}
    </View>
  );
}

export const GreekThumbnail = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.greek, style]} />
);

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  picture: { overflow: 'hidden', borderRadius: borderRadius.small },
  greek: { borderRadius: borderRadius.small, backgroundColor: colors.message.skeleton },
});
