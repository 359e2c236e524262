import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { theme } from '@/ui/theme';
import {
  ActionSheetModal,
  type ActionSheetAction,
  type ActionSheetModalProps,
} from './ActionSheetModal';
import { Micro } from './Micro';
import { PressableOpacity } from './PressableOpacity';

export type ActionSheetSubsectionCard = { heading: string; actions: ActionSheetAction[] };
export type ActionSheetSubsection = { heading: string; cards: ActionSheetSubsectionCard[] };

type ActionSheetProps = Pick<ActionSheetModalProps, 'dismiss' | 'modalProps'> & {
  heading?: string;
  actions: ActionSheetAction[];
  /** More actions, folded away at first. */
  subsection?: ActionSheetSubsection;
};

const { Card, CardHeader, CardRow } = ActionSheetModal;

/** A sheet of choices with "Cancel" on a card of its own. */
export function ActionSheet({
  dismiss,
  modalProps,
  heading,
  actions,
  subsection,
}: ActionSheetProps) {
  // Here and not in the sheet, whose content goes when it hides: what was unfolded stays so.
  const [isOpen, setIsOpen] = useState(false);
  const { height } = useWindowDimensions();

  return (
    <ActionSheetModal dismiss={dismiss} modalProps={modalProps} label={heading}>
      <ScrollView style={styles.scroll}>
        <Card>
          <CardHeader heading={heading} />
          {toRows(actions)}
        </Card>
      </ScrollView>
      {subsection && subsection.cards.length > 0 && (
        <ScrollView style={[styles.scroll, styles.subsection, { maxHeight: height / 2 }]}>
          <Card>
            <PressableOpacity
              aria-expanded={isOpen}
              onPress={() => setIsOpen(!isOpen)}
              style={styles.fold}
            >
              <Micro color="action" align="center">
                {subsection.heading}
              </Micro>
            </PressableOpacity>
            {isOpen &&
              subsection.cards.map((card, index) => (
                <View key={index}>
                  <CardHeader heading={card.heading} />
                  {toRows(card.actions)}
                </View>
              ))}
          </Card>
        </ScrollView>
      )}
      <Card>
        <CardRow label="Cancel" action={dismiss} />
      </Card>
    </ActionSheetModal>
  );
}

const toRows = (actions: ActionSheetAction[]) =>
  actions.map((action, index) => <CardRow key={index} {...action} />);

const { space, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  scroll: { flexGrow: 0, borderRadius: borderRadius.large },
  // Where the sheet is too high it gives way first, but can always be unfolded.
  subsection: { flexShrink: 100, minHeight: 48 },
  fold: { padding: space[3] },
});
