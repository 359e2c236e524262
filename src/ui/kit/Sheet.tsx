import { createContext, useContext, useEffect, useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  Easing,
  Modal,
  PanResponder,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useUpdatingRef } from '@/core/react/hooks';
import { palette } from '@/ui/theme/palette';
import { OwnToaster } from '../Toaster';
import { useNoteOpening } from '../useNoteOpening';

type Action = () => void;

/** Has a value only inside a sheet: options hand their action over, so that the sheet can close first. */
export const FormModalContext = createContext<{ onOptionPress(action?: Action): void } | undefined>(
  undefined,
);

/** How an option runs its action: as its sheet decides, outside of a sheet at once. */
export function useOptionPress() {
  const sheet = useContext(FormModalContext);
  return sheet ? sheet.onOptionPress : (action?: Action) => action?.();
}

export type SheetProps = {
  isVisible: boolean;
  /** The sheet asks to be closed: the caller sets `isVisible` to false. */
  onDismiss: Action;
  /** Runs when the sheet has gone. */
  onModalHide?: Action;
  /**
   * A chosen option closes the sheet and acts when it has gone: a phone can't open a second modal
   * or the camera before. With false it acts at once and the sheet stays.
   */
  dismissOnPress?: boolean;
  /** What a screen reader calls the sheet. */
  label?: string;
  /** The upper edge by which the sheet can be pulled down. Without it the sheet doesn't swipe. */
  handle?: ReactNode;
  /** Of the panel at the bottom edge, which has no look of its own. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The one host of everything that rises from the bottom edge. */
export function Sheet(props: SheetProps) {
  const [wasOpened, setWasOpened] = useState(props.isVisible);
  if (props.isVisible && !wasOpened) setWasOpened(true);
  // Every card of a list may have one: until it opens it costs nothing.
  return wasOpened && <OpenedSheet {...props} />;
}

function OpenedSheet(props: SheetProps) {
  const { isVisible, onDismiss, onModalHide, dismissOnPress = true } = props;
  const chosen = useRef<Action>(undefined);

  const onHidden = () => {
    const action = chosen.current;
    chosen.current = undefined;
    setTimeout(() => {
      onModalHide?.();
      action?.();
    }, SETTLE_MS);
  };
  const onOptionPress = (action?: Action) => {
    if (!dismissOnPress) return action?.();
    chosen.current = action;
    onDismiss();
  };
  // A caller may also close the sheet by no longer drawing it.
  useEffect(
    () => () => {
      if (chosen.current) setTimeout(chosen.current, SETTLE_MS);
    },
    [],
  );

  const { isDrawn, isOpen, offset, pull, backdrop } = useSlide(isVisible, onDismiss, onHidden);

  return (
    <Modal
      transparent
      visible={isDrawn}
      onRequestClose={onDismiss}
      onDismiss={onHidden}
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={props.label}
    >
      {isVisible && (
        <Animated.View
          style={[styles.backdrop, { opacity: backdrop }]}
          onStartShouldSetResponder={() => true}
          // The second tap of the double tap that opened it doesn't close it.
          onResponderRelease={() => isOpen.current && onDismiss()}
        />
      )}
      <Animated.View
        onAccessibilityEscape={onDismiss}
        style={[styles.panel, props.style, { transform: [{ translateY: offset }] }]}
      >
        {props.handle && <View {...pull}>{props.handle}</View>}
        <FormModalContext.Provider value={{ onOptionPress }}>
          {props.children}
        </FormModalContext.Provider>
      </Animated.View>
      <OwnToaster isInView={isVisible} />
    </Modal>
  );
}

/** The last thing in every sheet: keeps it clear of the phone's own bar. */
export function SheetEnd() {
  const barHeight = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  return <View style={{ height: Math.max(30, barHeight) }} />;
}

/** Moves the panel in, out and with the finger. */
function useSlide(isVisible: boolean, onDismiss: Action, onHidden: Action) {
  const { height } = useWindowDimensions();
  const [isGone, setIsGone] = useState(false);
  if (isVisible && isGone) setIsGone(false);
  const [offset] = useState(() => new Animated.Value(height));
  const latest = useUpdatingRef({ onDismiss, onHidden });
  const isOpen = useRef(false);

  useNoteOpening(isVisible);
  useEffect(() => {
    const slide = Animated.timing(offset, {
      toValue: isVisible ? 0 : height,
      duration: SLIDE_MS,
      easing: isVisible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver,
    });
    slide.start(({ finished }) => {
      isOpen.current = isVisible;
      if (!finished || isVisible) return;
      setIsGone(true);
      // Its modal never reports that it has gone; the others do.
      if (Platform.OS === 'android') latest.current.onHidden();
    });
    return () => slide.stop();
  }, [isVisible, height, offset, latest]);

  const back = () => Animated.spring(offset, { toValue: 0, useNativeDriver }).start();
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      // A phone's modal takes every touch that nobody wants from its start, and keeps it.
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 4 && dy > Math.abs(dx),
      onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_, { dy, vy }) => {
        if (dy > 80 || (dy > 10 && vy > 0.5)) latest.current.onDismiss();
        else back();
      },
      // The phone takes the touch for itself: a call, its own panels.
      onPanResponderTerminate: back,
    }),
  );
  const backdrop = offset.interpolate({ inputRange: [0, height], outputRange: [1, 0] });

  // On its way out nothing holds the panel up.
  const pull = isVisible && panHandlers;

  return { isDrawn: !isGone, isOpen, offset, pull, backdrop };
}

const SLIDE_MS = 250;
const SETTLE_MS = 10;
const useNativeDriver = Platform.OS !== 'web';

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: palette.translucentBlack },
  panel: { marginTop: 'auto', width: '100%', maxHeight: '90%' },
});
