import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { ask } from '@/device/ask';
import { isLineComplete } from '@/report/costs/reportLines';
import { PageSheet } from '@/ui/frame/PageSheet';
import { CTAButton } from '@/ui/kit/CTAButton';
import { DecimalInput } from '@/ui/kit/DecimalInput';
import { Input } from '@/ui/kit/Input';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import type { CostLook, Line } from './looks';

type Props = { look: CostLook; line: Line; onSave(line: Line): void; onClose(): void };

/** One line of labour or one part. It joins the others once both of its fields are filled in. */
export function CostSheet({ look, line: opened, onSave, onClose }: Props) {
  const [line, setLine] = useState(opened);
  const [hasTried, setHasTried] = useState(false);
  const { name, amount, incomplete, save } = look;

  function keep() {
    onSave(line);
    onClose();
  }
  const [pressSave] = useAsyncAction(async () => {
    if (isLineComplete(line)) return keep();
    setHasTried(true);
    if ((await offerToDiscard(incomplete, 'Complete')) === 'Discard') onClose();
  });
  const [leave] = useAsyncAction(async () => {
    if (!isLineComplete(line)) return onClose();
    const answer = await offerToDiscard(save, 'Save');
    if (answer === 'Save') keep();
    if (answer === 'Discard') onClose();
  });

  const placeholderColor = hasTried ? 'error' : 'mid';
  return (
    <PageSheet title={look.title} onClose={leave}>
      <Stack dividers style={styles.fields}>
        <Input
          {...name}
          placeholderColor={placeholderColor}
          value={line.name ?? ''}
          onValueChange={(text) => setLine({ ...line, name: text })}
        />
        <DecimalInput
          label={amount.label}
          placeholder={amount.placeholder}
          placeholderColor={placeholderColor}
          value={line[amount.field] ?? 0}
          onValueChange={(typed) => setLine({ ...line, [amount.field]: typed })}
        />
      </Stack>
      <View style={styles.button}>
        <CTAButton onPress={pressSave}>Save</CTAButton>
      </View>
    </PageSheet>
  );
}

/** Nothing at all when the question was merely closed. */
async function offerToDiscard(question: CostLook['save'], other: string) {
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
