import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect, useState } from 'react';
import { Linking, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { isMenuLink } from '@/core/navigation/linkTable';
import { useUpdatingRef } from '@/core/react/useUpdatingRef';
import { useTimeout } from '@/core/time/useTimers';
import { Spinner } from '@/ui/kit/Spinner';
import { useEntryScreens, useMoreScreens } from './bundles';
import { useMenuFocus } from './menuFocus';

/** The day's work comes first. With the menu, every other screen's code is there before it is asked for. */
const BUILT_AFTER_MS = 3000;

/** The place of the settings menu, which only an open drawer shows to screen readers and keyboards. */
export function DrawerPanel({ open }: { open(): void }) {
  const isOpen = useDrawerStatus() === 'open';
  const [isBuilt, setIsBuilt] = useState(false);
  if (isOpen && !isBuilt) setIsBuilt(true);
  useTimeout(() => setIsBuilt(true), BUILT_AFTER_MS);
  useOpenByLink(open);

  return (
    <View
      ref={useMenuFocus(isOpen)}
      tabIndex={-1}
      role="navigation"
      aria-label="Settings"
      aria-hidden={!isOpen}
      style={[styles.panel, !isOpen && styles.closed]}
    >
      {isBuilt && <Menu isOpen={isOpen} />}
    </View>
  );
}

function Menu({ isOpen }: { isOpen: boolean }) {
  const Content = useMoreScreens()?.CustomDrawerContent;
  // Whoever logs out without a line still gets to the sign-in page.
  useEntryScreens();
  return Content ? <Content isOpen={isOpen} /> : <Spinner fill />;
}

function useOpenByLink(open: () => void) {
  const latest = useUpdatingRef(open);
  useEffect(() => {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (isMenuLink(url)) latest.current();
    });
    return () => subscription.remove();
  }, [latest]);
}

const SLIDE = '0.3s';
const isWeb = Platform.OS === 'web';
const styles = StyleSheet.create({
  panel: { flex: 1 },
  // In a browser, what is only out of sight can still be tabbed to.
  closed: isWeb ? ({ visibility: 'hidden', transition: `visibility ${SLIDE}` } as ViewStyle) : {},
});
