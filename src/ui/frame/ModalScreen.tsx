import { useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import {
  createToastChannel,
  ModalToastContext,
  useNearestToast,
  type ToastChannel,
} from '@/core/toast';
import { theme } from '@/ui/theme';
import { Toaster } from '../Toaster';
import { BusyOverlay } from './BusyOverlay';
import { ErrorGuard } from './ErrorGuard';
import { Footer } from './Footer';
import type { HeaderButtonSpec } from './HeaderButton';
import { KeyboardScrollView } from './keyboard';
import { ModalHeader, type ModalHeaderProps } from './ModalHeader';
import { QueryContent, type ContentProps } from './QueryContent';

type ModalScreenProps<Data> = Omit<ModalHeaderProps, 'close'> & {
  /** "Cancel" goes back; a record changes what it says or does, false leaves it out. */
  close?: false | Partial<HeaderButtonSpec>;
  /** Who scrolls: the screen, which keeps its fields above the keyboard, or its own content. */
  body?: 'scroll' | 'fixed';
  /** Stands at the foot of the screen and rides on the keyboard: the main button. */
  footer?: ReactNode;
  /** Swallows every touch while something is being saved. */
  busy?: boolean;
  testID?: string;
  scrollTestID?: string;
} & ContentProps<Data>;

/** A screen over the others, with toasts of its own: a form, a picker, an explanation. */
export function ModalScreen<Data>({
  title,
  close = {},
  action,
  onToday,
  panel,
  background = 'white',
  body = 'scroll',
  footer,
  busy,
  testID,
  scrollTestID,
  ...content
}: ModalScreenProps<Data>) {
  const toasts = useModalToasts();
  const [footerHeight, setFooterHeight] = useState(0);
  const drawn = <QueryContent {...content} spinnerID={testID && `${testID}-spinner`} />;
  const framed =
    body === 'scroll' ? (
      <KeyboardScrollView
        testID={scrollTestID}
        footerHeight={footerHeight}
        contentContainerStyle={styles.content}
      >
        {drawn}
      </KeyboardScrollView>
    ) : (
      drawn
    );
  return (
    <ModalToastContext value={toasts}>
      <View
        testID={testID}
        style={[styles.screen, { backgroundColor: theme.tokens.colors.background[background] }]}
      >
        <BusyOverlay busy={busy} />
        {close ? (
          <CancelHeader {...{ title, close, action, onToday, panel, background }} />
        ) : (
          <ModalHeader {...{ title, action, onToday, panel, background }} />
        )}
        <View role="main" style={styles.main}>
          {content.query ? (
            <ErrorGuard query={content.query} message={content.failure}>
              {framed}
            </ErrorGuard>
          ) : (
            framed
          )}
          <Toaster channel={toasts} isBelowHeader />
        </View>
        {footer && <Footer onHeight={setFooterHeight}>{footer}</Footer>}
      </View>
    </ModalToastContext>
  );
}

function CancelHeader({
  close,
  ...header
}: ModalHeaderProps & { close: Partial<HeaderButtonSpec> }) {
  const { goBack } = useNavigation();
  return <ModalHeader {...header} close={{ title: 'Cancel', onPress: goBack, ...close }} />;
}

/** A modal's own channel. What is said as it closes, or later, appears on the screen below. */
function useModalToasts(): ToastChannel {
  const below = useNearestToast();
  const [own] = useState(createToastChannel);
  const isOpen = useRef(true);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      const { visible, message, mode } = own.state();
      own.hideToast();
      if (visible) below.showToast(message, { mode });
    };
  }, [own, below]);

  return useMemo(
    () => ({
      ...own,
      showToast: (...toast) => (isOpen.current ? own : below).showToast(...toast),
    }),
    [own, below],
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  main: { flex: 1, overflow: 'hidden' },
  content: { flexGrow: 1 },
});
