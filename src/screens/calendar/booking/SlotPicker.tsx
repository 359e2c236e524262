import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useConfiguration } from '@/core/configuration';
import { now } from '@/device/clock';
import { P, Strong } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { theme } from '@/ui/theme';
import { getBookingSlots, ratingColors } from './slots';
import type { BookingWindow } from './useBookingDaySlots';

type SlotPickerProps = {
  /** Without a day there is nothing to choose yet. */
  day?: Date;
  windows?: BookingWindow[];
  selectedSlot?: string;
  onSelect?(name: string): void;
};

/** The day's slots, each with how well the job would fit there as soon as that is known. */
export function SlotPicker({ day, windows = [], selectedSlot, onSelect }: SlotPickerProps) {
  const { dailySlotShape } = useConfiguration();
  const slots = getBookingSlots(day ?? now(), dailySlotShape, windows, now());
  return (
    <View role="radiogroup" aria-label="Slot" style={styles.row}>
      {slots.map(({ name, rating, isDisabled }) => (
        <SlotButton
          key={name}
          name={name}
          rating={rating}
          isDisabled={!day || isDisabled}
          isSelected={name === selectedSlot}
          onPress={() => onSelect?.(name)}
        />
      ))}
    </View>
  );
}

type SlotButtonProps = Pick<BookingWindow, 'rating'> & {
  name: string;
  isDisabled: boolean;
  isSelected: boolean;
  onPress(): void;
};

function SlotButton({ name, rating, isDisabled, isSelected, onPress }: SlotButtonProps) {
  const { width } = useWindowDimensions();
  return (
    <PressableOpacity
      role="radio"
      aria-checked={isSelected}
      aria-disabled={isDisabled}
      disabled={isDisabled}
      onPress={onPress}
      testID="slot-button"
      style={[styles.slot, isSelected && styles.selected]}
    >
      <P
        size={1}
        textTransform="uppercase"
        color={isDisabled ? 'disabled' : 'black'}
        // As large as three names fit beside each other.
        maxFontSizeMultiplier={Math.min(width / NARROWEST, 1.5)}
      >
        <Strong>{name}</Strong>
      </P>
      <P
        size={0}
        lineHeight={0}
        textTransform="capitalize"
        style={[styles.rating, rating && { color: ratingColors[rating] }]}
      >
        {rating}
      </P>
    </PressableOpacity>
  );
}

/** A phone on which the names fit as they are. */
const NARROWEST = 320;

const { space, colors, borderRadius, elevation, typography } = theme.tokens;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginHorizontal: space[4],
    marginVertical: space[3],
    padding: space[1],
    borderRadius: borderRadius.large,
    backgroundColor: colors.background.light,
  },
  slot: {
    flex: 1,
    minHeight: space[14],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.large - space[1],
  },
  // Its place is kept until it is known.
  rating: { minHeight: typography.lineHeight[0] },
  selected: { backgroundColor: colors.background.white, ...elevation.shadow },
});
