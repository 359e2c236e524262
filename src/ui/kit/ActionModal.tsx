import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from '@/ui/theme';
import { palette } from '@/ui/theme/palette';
import { PressableOpacity } from './PressableOpacity';
import { Sheet, SheetEnd, useOptionPress, type SheetProps } from './Sheet';
import { Spinner } from './Spinner';
import { Stack } from './Stack';

type ActionModalProps = Pick<
  SheetProps,
  'isVisible' | 'onDismiss' | 'onModalHide' | 'dismissOnPress' | 'label' | 'children'
> & {
  /** Lines between the options; without them, gaps. */
  dividers?: boolean;
  /** Turns a spinner in place of the options. */
  isBusy?: boolean;
};

/** A bottom sheet with a few things to do. */
export function ActionModal({ dividers = true, isBusy, children, ...sheet }: ActionModalProps) {
  const handle = (
    <View style={styles.handleArea}>
      <View style={styles.handle} />
    </View>
  );
  return (
    <Sheet {...sheet} handle={handle} style={styles.panel}>
      {isBusy ? (
        <View style={styles.busy}>
          <Spinner />
        </View>
      ) : (
        <ScrollView style={styles.scroll}>
          <Stack dividers={dividers} spaceBetween={dividers ? undefined : 3} spaceAfterDivider={4}>
            {children}
            <SheetEnd />
          </Stack>
        </ScrollView>
      )}
    </Sheet>
  );
}

type ActionProps = {
  onPress?: () => void;
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

ActionModal.Action = function Action({ onPress, busy, style, children }: ActionProps) {
  const choose = useOptionPress();
  return (
    <PressableOpacity
      hitSlop={space[2]}
      disabled={busy}
      onPress={() => choose(onPress)}
      style={[styles.action, style]}
    >
      {busy ? (
        <View style={styles.busyAction}>
          <Spinner />
        </View>
      ) : (
        children
      )}
    </PressableOpacity>
  );
};

const { space, colors, borderRadius, typography } = theme.tokens;
const { container, action, handleContainer } = theme.actionModal;
const radius = borderRadius[container.borderTopRadius];
const styles = StyleSheet.create({
  panel: {
    padding: space[container.padding],
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    backgroundColor: colors.background[container.backgroundColor],
  },
  handleArea: {
    alignItems: 'center',
    paddingTop: space[handleContainer.paddingTop],
    paddingBottom: space[handleContainer.paddingBottom],
  },
  handle: { width: 33, height: 4, borderRadius: 40, backgroundColor: palette.sheetHandle },
  scroll: { flexGrow: 0 },
  busy: { marginVertical: space[10] },
  action: { paddingBottom: space[action.paddingBottom] },
  busyAction: { alignItems: 'flex-start', height: typography.lineHeight[3] },
});
