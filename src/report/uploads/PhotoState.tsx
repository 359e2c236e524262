import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CTAButton } from '@/ui/kit/CTAButton';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { theme, type SpaceKey } from '@/ui/theme';
import { Thumbnail } from './Thumbnail';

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

const styles = StyleSheet.create({
  sending: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.tokens.colors.icon.darkGrey,
  },
  failure: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
