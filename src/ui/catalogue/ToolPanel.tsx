import { useReactiveVar } from '@apollo/client/react';
import { StyleSheet, Switch, View } from 'react-native';
import { theme } from '@/ui/theme';
import { Micro } from '../kit/Micro';
import { P } from '../kit/P';
import { TextInput } from '../kit/TextInput';
import { TextLink } from '../kit/TextLink';
import { actionLog, type KnobValue } from './story';

type Props = {
  knobs: Record<string, KnobValue>;
  onChange(name: string, value: KnobValue): void;
};

/** The open story's knobs, and what its presses logged. */
export function ToolPanel({ knobs, onChange }: Props) {
  const log = useReactiveVar(actionLog);
  return (
    <View style={styles.panel}>
      {Object.entries(knobs).map(([name, value]) => (
        <View key={name} style={styles.row}>
          <P>{name}</P>
          <KnobField name={name} value={value} onChange={(next) => onChange(name, next)} />
        </View>
      ))}
      <View style={styles.row}>
        <Micro color="dark">Actions</Micro>
        <P numberOfLines={1} style={styles.log}>
          {log.join(', ')}
        </P>
        {log.length > 0 && <TextLink onPress={() => actionLog([])}>Clear</TextLink>}
      </View>
    </View>
  );
}

type FieldProps = { name: string; value: KnobValue; onChange(value: KnobValue): void };

function KnobField({ name, value, onChange }: FieldProps) {
  if (typeof value === 'boolean') {
    return <Switch aria-label={name} value={value} onValueChange={onChange} />;
  }
  const isNumber = typeof value === 'number';
  return (
    <TextInput
      aria-label={name}
      value={String(value)}
      inputMode={isNumber ? 'decimal' : 'text'}
      onChangeText={(text) => onChange(isNumber ? Number(text) || 0 : text)}
      style={styles.field}
    />
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  panel: {
    paddingHorizontal: space[3],
    borderTopWidth: 1,
    borderColor: colors.border.grey,
    backgroundColor: colors.background.white,
  },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: space[2] },
  log: { flex: 1 },
  field: { flex: 1, minHeight: 36, padding: space[2], backgroundColor: colors.background.lightest },
});
