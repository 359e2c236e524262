import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { ask } from '@/device/ask';
import { isItemComplete } from '@/report/costs/items';
import { PageSheet } from '@/ui/frame/PageSheet';
import { CTAButton } from '@/ui/kit/CTAButton';
import { DecimalInput } from '@/ui/kit/DecimalInput';
import { Input } from '@/ui/kit/Input';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import type { EditableItem, Look } from './looks';

type Props = {
  look: Look;
  item: EditableItem;
  onChange(item: EditableItem): void;
  /** Closes it, too. */
  onSave(item: EditableItem): void;
  onClose(): void;
};

/** One item of labour or one part. It joins the others once both of its fields are filled in. */
export function CostSheet({ look, item, onChange, onSave, onClose }: Props) {
  const [hasTried, setHasTried] = useState(false);
  const { name, amount, incomplete, save } = look;

  const [pressSave] = useAsyncAction(async () => {
    if (isItemComplete(item)) return onSave(item);
    setHasTried(true);
    if ((await offerToDiscard(incomplete, 'Complete')) === 'Discard') onClose();
  });
  const [leave] = useAsyncAction(async () => {
    if (!isItemComplete(item)) return onClose();
    const answer = await offerToDiscard(save, 'Save');
    if (answer === 'Save') onSave(item);
    if (answer === 'Discard') onClose();
  });

  const placeholderColor = hasTried ? 'error' : 'mid';
  return (
    <PageSheet title={look.title} onClose={leave}>
      <Stack dividers style={styles.fields}>
        <Input
          {...name}
          placeholderColor={placeholderColor}
          value={item.name ?? ''}
          onValueChange={(text) => onChange({ ...item, name: text })}
        />
        <DecimalInput
          label={amount.label}
          placeholder={amount.placeholder}
          placeholderColor={placeholderColor}
          value={item[amount.field] ?? 0}
          onValueChange={(value, typed) =>
            onChange({ ...item, [amount.field]: typed ? value : undefined })
          }
        />
      </Stack>
      <View style={styles.button}>
        <CTAButton onPress={pressSave}>Save</CTAButton>
      </View>
    </PageSheet>
  );
}

/** Nothing at all when the question was merely closed. */
async function offerToDiscard(question: Look['save'], other: string) {
  const answer = await ask(question.title, question.message, [
    { text: other, style: 'cancel' },
    { text: 'Discard', style: 'destructive' },
  ]);
  return [other, 'Discard'][answer];
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  fields: { marginTop: space[3], backgroundColor: colors.background.white },
  button: { padding: space[4] },
});
