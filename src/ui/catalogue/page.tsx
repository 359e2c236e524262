import { useState, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { KeyboardScrollView } from '../frame/keyboard';
import { BaseText } from '../kit/BaseText';
import { CTAButton } from '../kit/CTAButton';
import { Heading1, Heading3 } from '../kit/Heading';
import { Micro } from '../kit/Micro';
import { P } from '../kit/P';

type PageProps = { set: string; story: string; children: ReactNode };

/** Heads every story with its names. */
export function StoryPage({ set, story, children }: PageProps) {
  return (
    <KeyboardScrollView contentContainerStyle={styles.page}>
      <View style={styles.heading}>
        <Micro color="dark">{set}</Micro>
        <Heading1>{story}</Heading1>
      </View>
      {children}
    </KeyboardScrollView>
  );
}

/** One example of a story, under its title. */
export function Story({ title, children }: { title?: string; children?: ReactNode }) {
  return (
    <View style={styles.story}>
      <View style={styles.heading}>{title && <Heading3>{title}</Heading3>}</View>
      {children}
    </View>
  );
}

type ContentProps = { text?: string; outline?: 'none' | 'dashed' };

/** Stands in for whatever a component may hold. */
export function Content({ text, outline = 'none' }: ContentProps) {
  return (
    <View style={[styles.content, outline === 'dashed' && styles.dashed]}>
      <P>{text ?? ' '}</P>
    </View>
  );
}

export function Outline({ children }: { children: ReactNode }) {
  return <View style={styles.outline}>{children}</View>;
}

/** Shows the code that made the difference above what it made. */
export function Example({ code, children }: { code: string; children: ReactNode }) {
  return (
    <View style={styles.example}>
      <View style={styles.codeRow}>
        <BaseText base={styles.code}>{code}</BaseText>
      </View>
      {children}
    </View>
  );
}

type ModalToggleProps = {
  title: string;
  children(sheet: { isVisible: boolean; onDismiss(): void }): ReactNode;
};

/** A button that opens a sheet, for the stories of sheets. */
export function ModalToggle({ title, children }: ModalToggleProps) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <CTAButton onPress={() => setIsVisible(!isVisible)}>{title}</CTAButton>
      {children({ isVisible, onDismiss: () => setIsVisible(false) })}
    </>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 40 },
  heading: { padding: 10 },
  story: { marginTop: 20, gap: 20 },
  content: { alignItems: 'center' },
  dashed: { borderWidth: 2, borderStyle: 'dashed', borderColor: '#ccc' },
  outline: { borderWidth: 1, borderStyle: 'dashed' },
  example: { gap: 8 },
  codeRow: { flexDirection: 'row', paddingLeft: 10, paddingBottom: 10 },
  code: {
    fontFamily: Platform.select({ ios: 'Menlo', default: 'monospace' }),
    fontSize: 14,
    lineHeight: 18,
    padding: 2,
    borderWidth: 1,
    borderColor: '#ccc',
    backgroundColor: '#ddd',
  },
});
