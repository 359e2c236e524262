import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { useEffect, type ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { OwnToaster } from '../Toaster';
import { useNoteOpening } from '../useNoteOpening';

const content = makeVar<ReactNode>(undefined);

/**
 * Of a screen that can't wait: phones and browsers show an open sheet above every screen. Each sheet on which
 * something can be typed or drawn has a `SheetCover` for it.
 */
export function OverSheets({ children }: { children: ReactNode }) {
  useEffect(() => void content(children), [children]);
  useEffect(() => () => void content(undefined), []);
  return children;
}

/** What lies over a sheet takes the phone's way back, too: else that would close the sheet, unseen. */
export const useIsCovered = () => useReactiveVar(content) !== undefined;

/** Inside a sheet, which stays as it is below: a phone may refuse to close and open several at once. */
export function SheetCover() {
  const drawn = useReactiveVar(content);
  return drawn && <Cover>{drawn}</Cover>;
}

function Cover({ children }: { children: ReactNode }) {
  useNoteOpening();
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <SafeAreaProvider aria-modal style={styles.cover}>
      {children}
      <OwnToaster isInView />
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 1 } });
