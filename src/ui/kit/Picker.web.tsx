import { theme } from '@/ui/theme';
import type { PickerProps } from './Picker';

export const Picker: typeof import('./Picker').Picker = <Value,>({
  items,
  value,
  onChange,
  label,
  testID,
}: PickerProps<Value>) => (
  <select
    data-testid={testID}
    aria-label={label}
    value={items.findIndex((item) => item.value === value)}
    onChange={({ target }) => onChange(items[Number(target.value)]!.value)}
    style={field}
  >
    {items.map((item, index) => (
      <option key={index} value={index} data-testid={item.testID}>
        {item.label}
      </option>
    ))}
  </select>
);

const { space, colors, typography } = theme.tokens;
const field = {
  flex: 1,
  minWidth: 0,
  height: space[12],
  paddingLeft: space[3],
  // The browser draws its arrow at the border, whatever the padding.
  border: '0 solid transparent',
  borderRightWidth: space[3],
  background: colors.background.white,
  color: colors.message.black,
  fontFamily: typography.fontFamily.body.normal,
  fontSize: typography.fontSize[3],
} as const;
