import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import { BusyOverlay } from '@/ui/frame/BusyOverlay';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import { theme } from '@/ui/theme';
import { SectionErrorBoundary } from './SectionErrorBoundary';

type Props = {
  title: string;
  /** "Save" shows when there is something to do. */
  onSave?(): void;
  isBusy?: boolean;
  /** Before "Cancel" goes back. */
  onCancel?(): void;
  /** The main button, in reach above the keyboard. */
  footer?: ReactNode;
  children?: ReactNode;
};

/**
 * The modal around a form. Its content takes no touches while it is saved; "Cancel" does, since a
 * bad line can keep an answer back for long.
 */
export function FormFrame({ title, onSave, isBusy, onCancel, footer, children }: Props) {
  const { goBack } = useNavigation();
  const cancel = () => {
    onCancel?.();
    goBack();
  };
  return (
    <ModalScreen
      title={title}
      close={{ onPress: cancel }}
      action={onSave && { title: 'Save', onPress: onSave, isBusy }}
      footer={footer}
      background="grey"
    >
      <View style={styles.content}>
        <BusyOverlay busy={isBusy} />
        <SectionErrorBoundary message="Something went wrong. Close the section and try again.">
          {children}
        </SectionErrorBoundary>
      </View>
    </ModalScreen>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: space[4], paddingBottom: space[6] },
});
