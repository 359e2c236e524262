import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { StatusBar } from 'expo-status-bar';
import { useState, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavigation } from '@/core/navigation/useNavigation';
import { theme } from '@/ui/theme';
import { ScreenToaster } from '../Toaster';
import { BusyOverlay } from './BusyOverlay';
import { Footer, ScreenEnd } from './Footer';
import type { HeaderButtonSpec } from './HeaderButton';
import { KeyboardScrollView } from './keyboard';
import { ModalHeader, type ModalHeaderProps } from './ModalHeader';
import { FailureGuard, QueryContent, type ContentProps } from './QueryContent';

export type ModalScreenProps<Data> = Omit<ModalHeaderProps, 'close'> & {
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

/** A screen over the others: a form, a picker, an explanation. */
export function ModalScreen<Data>({
  title,
  close = {},
  action,
  onToday,
  isTodayDisabled,
  panel,
  background = 'white',
  body = 'scroll',
  footer,
  busy,
  testID,
  scrollTestID,
  ...content
}: ModalScreenProps<Data>) {
  const [footerHeight, setFooterHeight] = useState(0);
  const header = { title, action, onToday, isTodayDisabled, panel, background };
  const end = !footer && <ScreenEnd />;
  const drawn = <QueryContent {...content} spinnerID={testID && `${testID}-spinner`} />;
  const framed =
    body === 'scroll' ? (
      <KeyboardScrollView
        testID={scrollTestID}
        footerHeight={footerHeight}
        contentContainerStyle={styles.content}
      >
        {drawn}
        {end}
      </KeyboardScrollView>
    ) : (
      <>
        {drawn}
        {end}
      </>
    );
  return (
    <OwnPlace>
      <View
        testID={testID}
        style={[styles.screen, { backgroundColor: theme.tokens.colors.background[background] }]}
      >
        <BusyOverlay busy={busy} />
        {close ? <CancelHeader {...header} close={close} /> : <ModalHeader {...header} />}
        <View role="main" style={styles.main}>
          <FailureGuard {...content}>{framed}</FailureGuard>
          <ScreenToaster isBelowHeader />
        </View>
        {footer && <Footer onHeight={setFooterHeight}>{footer}</Footer>}
      </View>
    </OwnPlace>
  );
}

/** A phone shows a modal apart from the screen below: on an iPhone lower down, and always over the tabs. */
const OwnPlace = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider>
    <CardStatusBar />
    <BottomTabBarHeightContext value={undefined}>{children}</BottomTabBarHeightContext>
  </SafeAreaProvider>
);

/** An iPhone's modal is a card on a dark ground, which the status bar stands on. */
function CardStatusBar() {
  const isCard = useSafeAreaInsets().top === 0 && Platform.OS === 'ios';
  return isCard && <StatusBar style="light" />;
}

function CancelHeader({
  close,
  ...header
}: ModalHeaderProps & { close: Partial<HeaderButtonSpec> }) {
  const { goBack } = useNavigation();
  return <ModalHeader {...header} close={{ title: 'Cancel', onPress: goBack, ...close }} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  main: { flex: 1, overflow: 'hidden' },
  content: { flexGrow: 1 },
});
