import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { Heading3 } from './Heading';
import { Micro } from './Micro';
import { PressableOpacity } from './PressableOpacity';
import { Sheet, SheetEnd } from './Sheet';
import { Stack } from './Stack';

export type ActionSheetAction = {
  label: string;
  description?: string;
  /** Runs at once; it closes the sheet itself if it should. */
  action: () => void;
};

export type ActionSheetModalProps = {
  dismiss: () => void;
  modalProps: { isVisible: boolean };
  label?: string;
  children?: ReactNode;
};

/** White cards at the bottom edge. */
export function ActionSheetModal({ dismiss, modalProps, label, children }: ActionSheetModalProps) {
  return (
    <Sheet
      {...modalProps}
      onDismiss={dismiss}
      dismissOnPress={false}
      label={label}
      style={styles.sheet}
    >
      {children}
      <SheetEnd />
    </Sheet>
  );
}

ActionSheetModal.Card = function Card({ children }: { children?: ReactNode }) {
  return (
    <Stack dividers style={styles.card}>
      {children}
    </Stack>
  );
};

ActionSheetModal.CardHeader = function CardHeader({ heading }: { heading?: string }) {
  return (
    <View style={styles.header}>
      <Micro color="dark" align="center">
        {heading}
      </Micro>
    </View>
  );
};

ActionSheetModal.CardRow = function CardRow({ label, description, action }: ActionSheetAction) {
  return (
    <PressableOpacity onPress={action} style={styles.row}>
      <Heading3 color="action" align="center">
        {label}
      </Heading3>
      {description ? (
        <Micro color="dark" align="center">
          {description}
        </Micro>
      ) : null}
    </PressableOpacity>
  );
};

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  sheet: { rowGap: space[2], paddingHorizontal: space[4] },
  card: { borderRadius: borderRadius.large, backgroundColor: colors.background.white },
  header: { padding: space[3] },
  row: { minHeight: 44, padding: space[2], justifyContent: 'center' },
});
