import { StyleSheet, Switch, type SwitchProps } from 'react-native';
import { theme } from '@/ui/theme';

type Props = {
  /** What it switches, for a screen reader. The visible text is the caller's. */
  label: string;
  isSwitchedOn: boolean;
  /** With what the switch is to be; the caller keeps it. */
  onPress(isOn: boolean): void;
  testID?: string;
};

/** The phone's own switch. It alone hears a press: with a pressable box round it, one press would count twice. */
export const ToggleSwitch = ({ label, isSwitchedOn, onPress, testID }: Props) => (
  <Switch
    aria-label={label}
    testID={testID}
    value={isSwitchedOn}
    onValueChange={onPress}
    trackColor={{ false: off, true: message.action }}
    ios_backgroundColor={off}
    thumbColor={message.white}
    {...browserThumb}
    style={styles.switch}
  />
);

const { message, background } = theme.tokens.colors;
const off = background.light;
/** A browser's thumb has a colour of its own while it is on. */
const browserThumb =
  process.env.EXPO_OS === 'web' && ({ activeThumbColor: message.white } as SwitchProps);
const styles = StyleSheet.create({ switch: { transform: [{ scale: 0.85 }] } });
