/*
 * Draws a tinted strip that tells which filter is on, with a cross when the caller gives a
 * handler. It only reports the press: removing the filter, and the strip with it, is up to the
 * parent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { Icon } from './Icon';
import { Touchable } from './Touchable';

type FilterBannerProps = {
  /** Says what the list shows; it stands in the middle of the strip. */
  children?: ReactNode;
  /** Removes the filter. Without it there is no cross. */
  onDismiss?: () => void;
};

export function FilterBanner({ children, onDismiss }: FilterBannerProps) {
  // The empty side on the left balances the cross: with flexes of 1, 5 and 1 the description stays
  // centred. Without a handler both sides go, and it gets the full width.
  return (
    <View style={styles.strip}>
      {onDismiss && <View style={styles.side} />}
      <View style={styles.description}>{children}</View>
      {onDismiss && (
        <View style={styles.side}>
          <Touchable onPress={onDismiss} aria-label="Remove filter">
            <Icon name="crossCircle" color="blue" />
          </Touchable>
        </View>
      )}
    </View>
  );
}

const { space, colors } = theme.tokens;
/**
 * Two hex digits, appended to the blue as its alpha: 0x16 is 22, and 22 / 255 is about 9%. The
 * blue must therefore be written as # and six digits.
 */
const NINE_PERCENT = '16';
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: space[1],
    paddingHorizontal: space[3],
    paddingVertical: space[2],
    backgroundColor: colors.background.blue + NINE_PERCENT,
  },
  description: { flex: 5, alignItems: 'center' },
  side: { flex: 1, alignItems: 'flex-end' },
});
