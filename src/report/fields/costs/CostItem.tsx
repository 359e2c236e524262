import { useRef, useState, type RefObject } from 'react';
import { StyleSheet, View, type BlurEvent, type ViewInstance } from 'react-native';
import { parseNumberInput, withPoint } from '@/ui/kit/decimal';
import { FieldArea, useAutoFocus } from '@/ui/kit/FieldArea';
import { Micro } from '@/ui/kit/Micro';
import { TextInput, type TextInputHandle } from '@/ui/kit/TextInput';
import { useTypedText } from '@/ui/kit/useTypedText';
import { theme } from '@/ui/theme';
import { MAX_NAME_LENGTH } from '../../costs/items';
import { FieldErrorMessage } from '../FieldErrorMessage';
import type { Form } from '../form';
import { RowDeleteButton } from '../RowDeleteButton';
import { useProblem } from '../useForm';
import { SuggestionsBox } from './SuggestionsBox';

/** Where labour and parts differ. */
export type CostLook = {
  /** What an item is called for screen readers, with its number. */
  label: string;
  namePlaceholder: string;
  /** The part of the item that holds its amount. */
  amount: 'hours' | 'cost';
  amountPlaceholder: string;
  maxLength: number;
  /** Before and after the amount. */
  sign?: string;
  unit?: string;
  suggest?(typed: string): readonly string[];
};

type Props = {
  form: Form;
  /** Its place in the form: "labour[0]". */
  path: string;
  /** For screen readers: "Labour 1". */
  label: string;
  look: CostLook;
  name: string;
  amount: string;
  /** It has just been added: the keyboard opens for it. */
  isNew: boolean;
  onChange(changes: { name?: string; hours?: string; cost?: string }): void;
  onDelete(): void;
};

/** What was done or used, and how much of it. */
export function CostItem({ name, isNew, onDelete, ...item }: Props) {
  const { form, path, label, look, amount, onChange } = item;
  const nameInput = useRef<TextInputHandle>(null);
  const amountInput = useRef<TextInputHandle>(null);
  const suggestions = useRef<ViewInstance>(null);
  const [isTyping, setIsTyping] = useState(false);
  const [hasGoneOn, setHasGoneOn] = useState(false);
  useAutoFocus(isNew && !hasGoneOn, nameInput);

  const nameProblem = useInputProblem(form, `${path}.name`);

  function goOn() {
    setIsTyping(false);
    amountInput.current?.focus();
  }
  function leaveName(event: BlurEvent) {
    nameProblem.onBlur();
    // In a browser, a press on a suggestion takes the focus there first.
    const { relatedTarget } = event.nativeEvent as { relatedTarget?: unknown };
    const box = suggestions.current as unknown as { contains?(place: unknown): boolean } | null;
    if (!relatedTarget || !box?.contains?.(relatedTarget)) setIsTyping(false);
  }

  return (
    <View style={[styles.item, nameProblem.message && styles.wrong]}>
      <View style={styles.row}>
        <FieldArea field={nameInput} style={styles.name}>
          <TextInput
            ref={nameInput}
            aria-label={`${label}: ${look.amount === 'hours' ? 'description' : 'name'}`}
            placeholder={nameProblem.message ?? look.namePlaceholder}
            placeholderTextColor={toPlaceholderColor(nameProblem.message)}
            value={name}
            onChangeText={(typed) => {
              onChange({ name: typed.replaceAll('\n', ' ') });
              setIsTyping(true);
            }}
            onBlur={leaveName}
            maxLength={MAX_NAME_LENGTH}
            returnKeyType="next"
            // A long name goes on below, and the return key goes on to the amount.
            multiline
            blurOnSubmit
            submitBehavior="submit"
            onSubmitEditing={goOn}
            style={styles.input}
          />
        </FieldArea>
        <ItemValueInput
          {...item}
          input={amountInput}
          onFocus={() => {
            setIsTyping(false);
            setHasGoneOn(true);
          }}
        />
        <RowDeleteButton label={`Delete ${label}`} onPress={onDelete} />
      </View>
      {amount !== '' && <FieldErrorMessage form={form} name={`${path}.${look.amount}`} />}
      {isTyping && name.trim() !== '' && look.suggest && (
        <View ref={suggestions}>
          <SuggestionsBox
            suggestions={look.suggest(name)}
            onSelect={(suggestion) => {
              onChange({ name: suggestion });
              goOn();
            }}
          />
        </View>
      )}
    </View>
  );
}

type AmountProps = Omit<Props, 'name' | 'isNew' | 'onDelete'> & {
  input: RefObject<TextInputHandle | null>;
  onFocus(): void;
};

const amountTyping = { clean: parseNumberInput, toValue: withPoint };

function ItemValueInput({
  form,
  path,
  label,
  look,
  amount,
  onChange,
  input,
  onFocus,
}: AmountProps) {
  const { message, onBlur } = useInputProblem(form, `${path}.${look.amount}`);
  const { sign = '', unit } = look;
  const [shown, type] = useTypedText(
    amount,
    (typed) => onChange({ [look.amount]: typed }),
    amountTyping,
  );
  return (
    <FieldArea field={input} style={styles.amount}>
      <TextInput
        ref={input}
        aria-label={`${label}: ${look.amount}`}
        size="micro"
        placeholder={message ?? look.amountPlaceholder}
        placeholderTextColor={toPlaceholderColor(message)}
        value={shown && sign + shown}
        onChangeText={type}
        onFocus={onFocus}
        onBlur={onBlur}
        maxLength={look.maxLength}
        keyboardType="numeric"
        autoCapitalize="none"
        selectTextOnFocus
        returnKeyType="done"
        style={[styles.input, styles.amountInput]}
      />
      {unit && !message && <Micro color="dark">{unit}</Micro>}
    </FieldArea>
  );
}

/** A new item is empty: that is said only once the input has been left. */
function useInputProblem(form: Form, name: string) {
  const [wasLeft, setWasLeft] = useState(false);
  return { message: useProblem(form, name, !wasLeft), onBlur: () => setWasLeft(true) };
}

const { space, colors } = theme.tokens;
const toPlaceholderColor = (problem?: string) => colors.message[problem ? 'error' : 'dark'];

const styles = StyleSheet.create({
  item: { borderTopWidth: 1, borderColor: colors.border.grey },
  wrong: { borderBottomWidth: 1, borderBottomColor: colors.border.error },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: space[2], minHeight: 56 },
  name: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', paddingVertical: space[4] },
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    columnGap: space[1],
    width: 105,
  },
  input: { minWidth: 0, padding: 0 },
  amountInput: { flex: 1, textAlign: 'right' },
});
