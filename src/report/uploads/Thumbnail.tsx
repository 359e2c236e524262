import { useState } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CTAButton } from '@/ui/kit/CTAButton';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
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

type ThumbnailProps = { uri: string; size: SpaceKey; number: number; isSending: boolean };

/** A photo of a form, also while it is on its way to the store. */
export const PhotoThumbnail = ({ uri, size, number, isSending }: ThumbnailProps) => (
  <View>
    <Thumbnail uri={uri} size={size} label={`Photo ${number}`} />
    {isSending && (
      <View accessible aria-label="Uploading image" style={styles.sending}>
        <Spinner color="white" />
      </View>
    )}
  </View>
);

type FailureProps = { sendAgain(): void; style?: StyleProp<ViewStyle> };

/** Under a photo that couldn't be sent. */
export const PhotoFailure = ({ sendAgain, style }: FailureProps) => (
  <View role="alert" style={[styles.failure, style]}>
    <P color="error">Failed to upload photo</P>
    <CTAButton small width="inline" variant="secondary" onPress={sendAgain}>
      Send again
    </CTAButton>
  </View>
);

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  picture: { overflow: 'hidden', borderRadius: borderRadius.small },
  greek: { borderRadius: borderRadius.small, backgroundColor: colors.message.skeleton },
  sending: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.icon.darkGrey,
  },
  failure: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
