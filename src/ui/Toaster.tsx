import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { DrawerStatusContext } from '@react-navigation/drawer';
import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import {
  AccessibilityInfo,
  Animated,
  Easing,
  Platform,
  Pressable,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppState } from '@/core/appState/useAppState';
import { mainToasts } from '@/core/toast';
import { isE2E } from '@/device/launchArguments';
import { theme } from '@/ui/theme';
// By file: the kit's sheets draw toasts themselves.
import { TickIcon, WarningIcon } from './kit/glyphs';
import { Heading3 } from './kit/Heading';

/** The toasters of the screens and sheets in view, the one in front last. */
const inFront = makeVar<object[]>([]);

/** Draws the app's toasts wherever no screen in view does. */
export function Toaster() {
  useAppState({ onForeground: mainToasts.showAgain });
  const toast = useReactiveVar(mainToasts.state);
  // Each time that it is shown, also when it says the same. A browser reads alerts out by itself.
  useEffect(() => {
    if (toast.visible) AccessibilityInfo.announceForAccessibility(toast.message);
  }, [toast]);
  return useReactiveVar(inFront).length === 0 && <Toast />;
}

/** A screen's own: a phone shows modals above everything that the app itself could draw over them. */
export function ScreenToaster({ isBelowHeader }: ToastProps) {
  const isFocused = useIsFocused();
  const isUnderMenu = use(DrawerStatusContext) === 'open';
  return <OwnToaster isInView={isFocused && !isUnderMenu} isBelowHeader={isBelowHeader} />;
}

/** For whatever covers the screen without being one. */
export function OwnToaster({ isInView, isBelowHeader }: ToastProps & { isInView: boolean }) {
  const [me] = useState({});
  useEffect(() => {
    if (!isInView) return;
    inFront([...inFront(), me]);
    return () => void inFront(inFront().filter((other) => other !== me));
  }, [isInView, me]);
  return useReactiveVar(inFront).at(-1) === me && <Toast isBelowHeader={isBelowHeader} />;
}

type ToastProps = {
  /** Slides out from under a header, which already keeps clear of the status bar. */
  isBelowHeader?: boolean;
};

function Toast({ isBelowHeader = false }: ToastProps) {
  const { message, mode, visible } = useReactiveVar(mainToasts.state);
  const insets = useSafeAreaInsets();
  const top = space[5] + (isBelowHeader ? 0 : insets.top);
  const [height, setHeight] = useState(top + 70);
  // A toast that the screen before has shown already is simply there.
  const [offset] = useState(() => new Animated.Value(visible ? 0 : -height));
  const [isMounted, setMounted] = useState(false);
  if (visible && !isMounted) setMounted(true);

  useEffect(() => {
    const slide = Animated.timing(offset, {
      toValue: visible ? 0 : -height,
      duration: 200,
      easing: Easing.bezier(0.72, 0.01, 0.01, 1),
      useNativeDriver: Platform.OS !== 'web',
    });
    // A toast that came while the one before slid out stops that slide, and stays.
    slide.start(({ finished }) => finished && !visible && setMounted(false));
    return () => slide.stop();
  }, [visible, height, offset]);

  if (!isMounted) return null;
  const { text, background } = colors.tag[mode === 'error' ? 'red' : 'green'];
  const Icon = mode === 'error' ? WarningIcon : TickIcon;
  return (
    <Animated.View
      role="alert"
      onLayout={(event) => setHeight(event.nativeEvent.layout.height)}
      style={[styles.layer, !isE2E() && styles.passable, { transform: [{ translateY: offset }] }]}
    >
      <Pressable
        testID="toast"
        accessible={false}
        focusable={false}
        onPress={isE2E() ? mainToasts.hideToast : undefined}
        style={[styles.toast, { paddingTop: top, backgroundColor: background }]}
      >
        <Icon color={text} />
        <View style={styles.message}>
          <Heading3 testID="toast-message">{message}</Heading3>
        </View>
      </Pressable>
    </Animated.View>
  );
}

const { space, colors, elevation } = theme.tokens;
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 300 },
  // Whoever goes on at once presses "Back" through it.
  passable: { pointerEvents: 'none' },
  toast: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[1],
    paddingHorizontal: space[7],
    paddingBottom: space[5],
    ...elevation.shadow,
  },
  message: { flexShrink: 1 },
});
