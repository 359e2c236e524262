import { Picker as PlatformPicker } from '@react-native-picker/picker';
import { StyleSheet } from 'react-native';

type PickerItem<Value> = { label: string; value: Value; testID?: string };

export type PickerProps<Value> = {
  items: readonly PickerItem<Value>[];
  value: Value;
  onChange: (value: Value) => void;
  /** What a screen reader calls it. */
  label: string;
  testID?: string;
};

/** One of a fixed list: a wheel on iOS, a drop-down elsewhere. Several share a row. */
export function Picker<Value>({ items, value, onChange, label, testID }: PickerProps<Value>) {
  return (
    <PlatformPicker
      testID={testID}
      accessibilityLabel={label}
      selectedValue={items.findIndex((item) => item.value === value)}
      onValueChange={(index) => onChange(items[index]!.value)}
      style={styles.picker}
      itemStyle={styles.items}
    >
      {items.map((item, index) => (
        <PlatformPicker.Item key={index} label={item.label} value={index} testID={item.testID} />
      ))}
    </PlatformPicker>
  );
}

const styles = StyleSheet.create({ picker: { flex: 1 }, items: { height: 125 } });
