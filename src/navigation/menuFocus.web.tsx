import { useDrawerStatus } from '@react-navigation/drawer';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';

type Phones = typeof import('./menuFocus');

/** Takes the keyboard along into the menu, and back to where it was. */
export const useMenuFocus: Phones['useMenuFocus'] = (isOpen) => {
  const panel = useRef<ViewInstance>(null);
  const before = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    const own = panel.current as unknown as HTMLElement;
    if (isOpen) {
      before.current = document.activeElement as HTMLElement;
      own.style.outline = 'none';
      // The panel has yet to slide in: the browser would scroll to where it is now.
      own.focus({ preventScroll: true });
    } else if (own.contains(document.activeElement) || document.activeElement === document.body) {
      before.current?.focus({ preventScroll: true });
    }
  }, [isOpen]);

  return panel;
};

export const UnderMenu: Phones['UnderMenu'] = ({ children }) => {
  const isCovered = useDrawerStatus() === 'open';
  const content = useRef<ViewInstance>(null);
  useLayoutEffect(() => {
    const own = content.current as unknown as HTMLElement;
    own.inert = isCovered;
    // In time for the focus to come back.
    return () => void (own.inert = false);
  }, [isCovered]);

  return (
    <View ref={content} style={styles.content}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ content: { flex: 1 } });
