import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { getResizedRotatedImage, type ImageFile } from '@/device/images';
import { theme } from '@/ui/theme';

export type SignatureCaptureRef = {
  clear(): void;
  /** The signature as it reads, 900 by 300, on a transparent ground. */
  toImage(): Promise<ImageFile>;
};

type Props = {
  ref?: Ref<SignatureCaptureRef>;
  onSignatureDrawn(isDrawn: boolean): void;
};

/** Where somebody signs with a finger, from top to bottom: the phone is held sideways. Three times as high as wide. */
export function SignatureCapture({ ref, onSignatureDrawn }: Props) {
  const [strokes, setStrokes] = useState('');
  const drawing = useRef<Svg>(null);
  const finger = useRef<number>(undefined);

  useImperativeHandle(ref, () => ({
    clear() {
      setStrokes('');
      onSignatureDrawn(false);
    },
    async toImage() {
      // Asked for a size, the phones cut the drawing off instead of scaling it.
      const encoded = await new Promise<string>((resolve) => drawing.current!.toDataURL(resolve));
      // iPhones break it into lines.
      const address = `data:image/png;base64,${encoded.replace(/\s/g, '')}`;
      return getResizedRotatedImage(address, {
        rotation: 270,
        width: 900,
        height: 300,
        isPNG: true,
      });
    },
  }));

  function start({ nativeEvent }: GestureResponderEvent) {
    finger.current = nativeEvent.identifier;
    // A line of no length is a dot.
    setStrokes((drawn) => `${drawn}M${placeOf(nativeEvent)}l0 0`);
  }
  function draw({ nativeEvent }: GestureResponderEvent) {
    // The ball of the hand may rest on the pad.
    if (nativeEvent.identifier !== finger.current) return;
    setStrokes((drawn) => `${drawn}L${placeOf(nativeEvent)}`);
    onSignatureDrawn(true);
  }

  return (
    <View
      testID="signature-pad"
      accessible
      role="img"
      aria-label={strokes ? 'Signature pad, signed' : 'Signature pad, empty'}
      accessibilityHint="Sign with a finger"
      style={[styles.pad, ownTouches]}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      // Each finger that comes down: the thumb of the hand that holds the phone may rest on the pad.
      onResponderStart={start}
      onResponderMove={draw}
    >
      {/* Places are told from the corner of what was touched: that is always the pad. */}
      <View style={styles.drawing}>
        <Svg ref={drawing} width="100%" height="100%">
          <Path
            d={strokes}
            fill="none"
            stroke={theme.tokens.colors.message.black}
            strokeWidth={3}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      </View>
    </View>
  );
}

const placeOf = ({ locationX, locationY }: GestureResponderEvent['nativeEvent']) =>
  `${locationX.toFixed(1)} ${locationY.toFixed(1)}`;

/** In a browser the page would scroll under the finger. */
const ownTouches = { touchAction: 'none', userSelect: 'none' } as object;

const styles = StyleSheet.create({
  pad: { flex: 1 },
  drawing: { flex: 1, pointerEvents: 'none' },
});
