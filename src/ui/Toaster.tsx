import { useReactiveVar } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { mainToasts, type ToastChannel } from '@/core/toast';
import { isE2E } from '@/device/launchArguments';
import { Heading3 } from '@/ui/kit';
import { theme } from '@/ui/theme';
import { Drawing, Path } from './kit/Drawing';

type Props = {
  channel?: ToastChannel;
  /** Slides out from under a header, which already keeps clear of the status bar. */
  isBelowHeader?: boolean;
};

/**
 * Where a channel's toasts slide in, over what was drawn before it. The app's own channel may be
 * drawn twice: a native modal covers the first one.
 */
export function Toaster({ channel = mainToasts, isBelowHeader = false }: Props) {
  const { message, mode, visible } = useReactiveVar(channel.state);
  const insets = useSafeAreaInsets();
  const top = space[5] + (isBelowHeader ? 0 : insets.top);
  const [height, setHeight] = useState(top + 70);
  const [offset] = useState(() => new Animated.Value(-height));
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
  return (
    <Animated.View
      role="alert"
      onLayout={(event) => setHeight(event.nativeEvent.layout.height)}
      style={[styles.layer, { transform: [{ translateY: offset }] }]}
    >
      <Pressable
        testID="toast"
        accessible={false}
        focusable={false}
        onPress={isE2E() ? channel.hideToast : undefined}
        style={[styles.toast, { paddingTop: top, backgroundColor: background }]}
      >
        <Drawing width={24} height={24} viewBox="0 0 24 24">
          <Path d={theme.icons[mode === 'error' ? 'warning' : 'tick']} fill={text} />
        </Drawing>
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
  toast: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[2],
    paddingHorizontal: space[7],
    paddingBottom: space[5],
    ...elevation.shadow,
  },
  message: { flexShrink: 1 },
});
