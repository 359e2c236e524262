import { format, formatISODay, parseISO } from '@/core/time/dates';
import { theme } from '@/ui/theme';
import { DateSheet } from './DateSheet';

/** The browser's own date field, in the same sheet. */
export const DatePicker: typeof import('./DatePicker').DatePicker = ({
  mode = 'date',
  testID = 'date-picker',
  earliest,
  ...sheet
}) => {
  const hasTime = mode === 'datetime';
  return (
    <DateSheet {...sheet}>
      {(date, setDate) => (
        <input
          data-testid={testID}
          aria-label="Date"
          type={hasTime ? 'datetime-local' : 'date'}
          min={earliest && !hasTime ? formatISODay(earliest) : undefined}
          defaultValue={hasTime ? format(date, "yyyy-MM-dd'T'HH:mm") : formatISODay(date)}
          onChange={({ target }) => {
            const picked = parseISO(target.value);
            // Half-typed dates have no value yet, and `min` holds for the arrows only.
            if (!Number.isNaN(picked.getTime()) && target.validity.valid) setDate(picked);
          }}
          style={field}
        />
      )}
    </DateSheet>
  );
};

const { space, colors, borderRadius, typography } = theme.tokens;
const field = {
  boxSizing: 'border-box',
  width: '100%',
  height: space[12],
  padding: `0 ${space[3]}px`,
  border: `1px solid ${colors.border.grey}`,
  borderRadius: borderRadius.medium,
  background: colors.background.white,
  color: colors.message.black,
  fontFamily: typography.fontFamily.body.normal,
  fontSize: typography.fontSize[3],
} as const;
