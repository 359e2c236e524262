import { useRef, useState, type ReactNode } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import type { ImageFile } from '@/device/images';
import { SheetCover, useIsCovered } from '@/ui/frame/OverSheets';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading3 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { OwnToaster } from '@/ui/Toaster';
import { useNoteOpening } from '@/ui/useNoteOpening';
import { SignatureCapture, type SignatureCaptureRef } from './SignatureCapture';

/** What a customer signs for. */
export const ACCEPTANCE = 'I confirm the works have been completed to my satisfaction';

type Props = {
  /** What is signed for. */
  message?: string;
  onCancel(): void;
  /** "Sign", once something is drawn. Whoever wants the picture asks for it. */
  onSave(toImage: () => Promise<ImageFile>): void;
  /** While the signature is on its way: the drawing stays, to be sent again if that fails. */
  isBusy?: boolean;
};

/**
 * The one screen for signatures, laid out for a phone held sideways. Open for as long as it is drawn,
 * and empty each time. It covers the whole screen: a card could be swiped away with a stroke.
 */
export function SignatureEntryModal({ message, onCancel, onSave, isBusy }: Props) {
  useNoteOpening();
  const isCovered = useIsCovered();
  const pad = useRef<SignatureCaptureRef>(null);
  const [isDrawn, setIsDrawn] = useState(false);
  const [isMissing, setIsMissing] = useState(false);
  const [room, setRoom] = useState({ width: 0, height: 0 });
  const { height: length } = room;
  const padWidth = Math.max(0, Math.min(length / 3, room.width - 2 * STRIP));

  function onSignatureDrawn(drawn: boolean) {
    setIsDrawn(drawn);
    if (drawn) setIsMissing(false);
  }
  function clear() {
    if (!isBusy) pad.current?.clear();
  }
  function sign() {
    if (!isDrawn) setIsMissing(true);
    else if (!isBusy) onSave(() => pad.current!.toImage());
  }

  return (
    <Modal
      animationType="slide"
      onRequestClose={isCovered ? undefined : onCancel}
      aria-label="Signature"
    >
      <SafeAreaProvider>
        <SheetCover />
        <SafeAreaView style={styles.screen}>
          <View style={styles.content} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}>
            <Sideways length={length}>
              <CTAButton width="inline" variant="secondary" onPress={onCancel}>
                Cancel
              </CTAButton>
              <CTAButton width="inline" variant="secondary" onPress={clear}>
                Reset
              </CTAButton>
              <CTAButton
                width="inline"
                testID="save-button"
                busy={isBusy}
                onPress={sign}
                rootStyle={styles.sign}
              >
                Sign
              </CTAButton>
            </Sideways>
            <View style={[styles.pad, { width: padWidth, height: 3 * padWidth }]}>
              <View style={styles.line} />
              <View style={styles.cross}>
                <Icon name="cross" color="dark" />
              </View>
              <SignatureCapture ref={pad} onSignatureDrawn={onSignatureDrawn} />
            </View>
            <Sideways length={length}>
              {isMissing ? (
                <Heading3 role="alert" color="error">
                  Signature missing
                </Heading3>
              ) : (
                <P align="center">{message}</P>
              )}
            </Sideways>
          </View>
        </SafeAreaView>
        <OwnToaster isInView />
      </SafeAreaProvider>
    </Modal>
  );
}

/** A row that runs down the screen. */
function Sideways({ length, children }: { length: number; children: ReactNode }) {
  return (
    <View style={styles.strip}>
      <View style={[styles.row, { width: length, left: (STRIP - length) / 2 }]}>{children}</View>
    </View>
  );
}

const STRIP = 56;
const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  screen: { flex: 1, padding: space[2], backgroundColor: colors.background.grey },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  strip: { width: STRIP, height: '100%', justifyContent: 'center' },
  row: {
    position: 'absolute',
    height: STRIP,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    transform: [{ rotate: '90deg' }],
  },
  // It stays as wide when the spinner takes the place of the word.
  sign: { minWidth: space[22] },
  pad: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.border.selected,
    borderRadius: borderRadius.large,
    backgroundColor: colors.background.white,
  },
  line: {
    position: 'absolute',
    left: '25%',
    top: '5%',
    width: 2,
    height: '90%',
    backgroundColor: colors.border.selected,
  },
  cross: { position: 'absolute', left: '30%', top: '5%' },
});
