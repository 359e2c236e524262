import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { useEffect, type ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { OwnToaster } from '../Toaster';
import { useNoteOpening } from '../useNoteOpening';

const content = makeVar<ReactNode>(undefined);

/** Of a screen that can't wait: phones and browsers show an open sheet above every screen. */
export function OverSheets({ children }: { children: ReactNode }) {
  useEffect(() => void content(children), [children]);
  useEffect(() => () => void content(undefined), []);
  return children;
}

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
