import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { now } from '@/device/clock';
import { theme } from '@/ui/theme';
import { CTAButton } from './CTAButton';
import { Sheet, SheetEnd } from './Sheet';

export type DatePickerProps = {
  isVisible: boolean;
  /** A day, or a day and its time. */
  mode?: 'date' | 'datetime';
  /** What it opens on; today in place of a date that is none. */
  date: Date;
  /** No day before this one can be picked. */
  earliest?: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
  testID?: string;
};

type DateSheetProps = Pick<DatePickerProps, 'isVisible' | 'date' | 'onConfirm' | 'onCancel'> & {
  children: (date: Date, setDate: (date: Date) => void) => ReactNode;
};

/** A calendar with "Cancel" and "Confirm" under it. */
export function DateSheet({ isVisible, onCancel, ...calendar }: DateSheetProps) {
  return (
    <Sheet isVisible={isVisible} onDismiss={onCancel} label="Choose a date" style={styles.sheet}>
      <Calendar {...calendar} onCancel={onCancel} />
      <SheetEnd />
    </Sheet>
  );
}

/** Drawn anew each time the sheet opens, and so starts from the caller's date. */
function Calendar({ date, onConfirm, onCancel, children }: Omit<DateSheetProps, 'isVisible'>) {
  const [picked, setPicked] = useState(() => orToday(date));
  return (
    <>
      {children(picked, setPicked)}
      <View style={styles.buttons}>
        <View style={styles.button}>
          <CTAButton variant="tertiary" onPress={onCancel}>
            Cancel
          </CTAButton>
        </View>
        <View style={styles.button}>
          <CTAButton onPress={() => onConfirm(picked)}>Confirm</CTAButton>
        </View>
      </View>
    </>
  );
}

export const orToday = (date: Date) => (Number.isNaN(date.getTime()) ? now() : date);

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  sheet: {
    padding: space[4],
    borderTopLeftRadius: borderRadius.extra,
    borderTopRightRadius: borderRadius.extra,
    backgroundColor: colors.background.white,
  },
  buttons: { flexDirection: 'row', columnGap: space[3], marginTop: space[4] },
  button: { flex: 1 },
});
