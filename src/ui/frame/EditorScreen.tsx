import { useEffect, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useGoBackConfirmation } from '@/core/navigation/useGoBackConfirmation';
import { useNavigation } from '@/core/navigation/useNavigation';
import { whenInFront } from '@/core/navigation/whenInFront';
import { useUpdatingRef } from '@/core/react/hooks';
import type { Question } from '@/core/writes/saysYes';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { BusyOverlay } from './BusyOverlay';
import { ModalScreen } from './ModalScreen';
import { Screen } from './Screen';
import { SwipeBackGestureHandler } from './SwipeBackGestureHandler';
import { Unfinished, type UnfinishedProps } from './Unfinished';

export type EditorScreenProps<Saved> = UnfinishedProps & {
  title: string;
  /** Over the others with "Cancel", or a page with "Back". */
  look: 'modal' | 'page';
  /**
   * What "Save" does. It resolves to nothing when nothing was saved: then the form stays as it is. What it
   * finds out on the way it puts into the form. Left out, there is no such button.
   */
  save?(put: (changes: object) => void): Promise<Saved | undefined> | undefined;
  /** With what was saved, unless the engineer has gone on meanwhile. Left out, the editor closes. */
  onSaved?(saved: Saved): void;
  /** In place of the header's "Save": the main button, in reach above the keyboard. */
  footer?(save: () => void, isSaving: boolean): ReactNode;
  /** Something else is under way that the form must wait for: a deletion. */
  busy?: boolean;
  /** "Cancel" or "Back" closes it and nothing is saved. What was typed is still there. */
  onBack?(): void;
  /** Whether changes may be lost, in other words than usual. */
  question?: Question;
  /** Before that question. */
  onAsk?(): void;
  /** When the engineer leaves all the same. */
  onLeave?(): void;
  children?: ReactNode;
  testID?: string;
  scrollTestID?: string;
  saveTestID?: string;
};

/**
 * Every form that is saved. While a save runs nothing can be typed and nothing is asked; the way back
 * stays open, since a bad connection can keep an answer for long.
 */
export function EditorScreen<Saved>({
  title,
  look,
  draft,
  describe,
  save,
  onSaved,
  footer,
  busy = false,
  onBack,
  question,
  onAsk,
  onLeave,
  children,
  saveTestID,
  ...screen
}: EditorScreenProps<Saved>) {
  const { goBack, rawNavigation } = useNavigation();
  const [start, isSaving] = useAsyncAction(async () => {
    Keyboard.dismiss();
    const send = (put: (changes: object) => void) => save?.(put);
    const saved = await (draft ? draft.save(send) : send(() => {}));
    if (saved === undefined) return;
    whenInFront(rawNavigation, () => (onSaved ? onSaved(saved) : goBack()));
  });
  const isBusy = isSaving || busy;
  const wouldLose = () => Boolean(draft?.isChanged()) && !draft?.isBeingSaved?.();
  useGoBackConfirmation(() => !isBusy && wouldLose(), {
    question,
    onAsk,
    onLeave() {
      onBack?.();
      draft?.discard();
      onLeave?.();
    },
  });
  // Whatever closes it: some editors have their own rule for what is a change.
  const close = useUpdatingRef(() => draft?.isChanged() || draft?.close?.());
  useEffect(
    () => rawNavigation.addListener('beforeRemove', () => void close.current()),
    [rawNavigation, close],
  );

  const leave = () => {
    // With changes it is asked first, and what is being saved isn't given up.
    if (!isBusy && !wouldLose()) onBack?.();
    goBack();
  };
  const button =
    save && !footer ? { title: 'Save', testID: saveTestID, onPress: start, isBusy } : undefined;
  const content = (
    <SwipeBackGestureHandler>
      <View style={styles.content}>
        <BusyOverlay busy={isBusy} />
        <Unfinished draft={draft} describe={describe}>
          {children}
        </Unfinished>
      </View>
    </SwipeBackGestureHandler>
  );
  const frame = { ...screen, title, footer: footer?.(start, isSaving) };

  return look === 'page' ? (
    <Screen {...frame} back={{ onPress: leave }} actions={button && [button]}>
      {content}
    </Screen>
  ) : (
    <ModalScreen {...frame} close={{ onPress: leave }} action={button} background="grey">
      {content}
    </ModalScreen>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
