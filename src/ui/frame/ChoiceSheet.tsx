import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { Field } from '../kit/Field';
import { Radio } from '../kit/Radio';
import { Spinner } from '../kit/Spinner';
import { PageSheet } from './PageSheet';

type ChoiceSheetProps<Choice> = {
  title: string;
  /** Heads the choices, where the sheet's title would be too long. */
  caption?: string;
  choices: readonly Choice[];
  /** Of the chosen one. */
  value?: string | null;
  onChoose(choice: Choice): void;
  onClose(): void;
  /** The choice is being saved. */
  isBusy?: boolean;
  testID?: string;
};

/** One of a short list, over the screen that asks for it. */
export function ChoiceSheet<Choice extends { label: string; value: string }>({
  title,
  caption = title,
  choices,
  value,
  onChoose,
  onClose,
  isBusy = false,
  testID,
}: ChoiceSheetProps<Choice>) {
  return (
    <PageSheet title={title} onClose={onClose} testID={testID}>
      {isBusy && <Spinner fill />}
      <View role="radiogroup" aria-label={title} style={[styles.list, isBusy && styles.hidden]}>
        <Field title={caption}>
          {choices.map((choice) => (
            <Radio
              key={choice.value}
              label={choice.label}
              testID={`${choice.label}-test-radio-button`}
              isSelected={choice.value === value}
              onPress={() => onChoose(choice)}
            />
          ))}
        </Field>
      </View>
    </PageSheet>
  );
}

const styles = StyleSheet.create({
  list: { padding: theme.tokens.space[4] },
  hidden: { display: 'none' },
});
