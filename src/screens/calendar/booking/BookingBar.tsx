import { StyleSheet, View } from 'react-native';
import { CTAButton } from '@/ui/kit/CTAButton';
import { P } from '@/ui/kit/P';

type Props = {
  selectedDate?: Date;
  selectedSlot?: string;
  busy: boolean;
  onConfirm(): void;
};

/** Says what to do next, and at last does it. */
export function BookingBar({ selectedDate, selectedSlot, busy, onConfirm }: Props) {
  if (selectedDate && selectedSlot)
    return (
      <CTAButton busy={busy} onPress={onConfirm} testID="confirm-booking-button">
        Confirm booking
      </CTAButton>
    );
  return (
    <View style={styles.hint}>
      <P align="center">
        {selectedDate ? 'Now select a slot to book this job' : 'Please select a day'}
      </P>
    </View>
  );
}

const styles = StyleSheet.create({ hint: { minHeight: 48, justifyContent: 'center' } });
