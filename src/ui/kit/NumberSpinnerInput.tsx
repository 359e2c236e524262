import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading1 } from './Heading';
import { PressableOpacity } from './PressableOpacity';
import { RoundMinusIcon, RoundPlusIcon } from './RoundIcons';
import { stepThrough } from './stepThrough';

type NumberSpinnerInputProps = {
  value?: number | null;
  onChange(value: number): void;
  /** Lowest first. */
  possibleValues: readonly number[];
  /** A press that would go past the first value. */
  onRejectLow?(): void;
  /** A press that would go past the last value. */
  onRejectHigh?(): void;
  accessibilityLabel: string;
  DecrementIcon?: ComponentType;
  IncrementIcon?: ComponentType;
};

/** One of a few numbers, chosen with minus and plus. */
export function NumberSpinnerInput({
  value,
  onChange,
  possibleValues,
  onRejectLow,
  onRejectHigh,
  accessibilityLabel,
  DecrementIcon = RoundMinusIcon,
  IncrementIcon = RoundPlusIcon,
}: NumberSpinnerInputProps) {
  function step(by: 1 | -1) {
    const next = stepThrough(possibleValues, value ?? undefined, by);
    if (next.value !== undefined) onChange(next.value);
    else if (next.end === 'low') onRejectLow?.();
    else onRejectHigh?.();
  }
  return (
    <View
      role="slider"
      aria-label={accessibilityLabel}
      aria-valuenow={value ?? undefined}
      style={styles.row}
    >
      <PressableOpacity aria-label="Decrease" testID="decrement-button" onPress={() => step(-1)}>
        <DecrementIcon />
      </PressableOpacity>
      <View style={styles.value}>
        <Heading1 align="center" role="none">
          {value}
        </Heading1>
      </View>
      <PressableOpacity aria-label="Increase" testID="increment-button" onPress={() => step(1)}>
        <IncrementIcon />
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  value: { minWidth: 84 },
});
