import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme, type SpaceKey } from '@/ui/theme';
import { Heading3 } from './Heading';
import { Input } from './Input';
import { Margin } from './layout';

type NotesFieldProps = Pick<ComponentProps<typeof Input>, 'type' | 'autoCapitalize'> & {
  title: string;
  value?: string;
  onValueChange?: (text: string) => void;
  testID?: string;
  placeholder?: string;
  /** Round the title. */
  marginVertical?: SpaceKey;
  label?: string;
  /** With false the title is the input's label. */
  showFieldTitle?: boolean;
  showIcon?: boolean;
};

/** Room for long free text. */
export function NotesField({
  title,
  marginVertical = 3,
  label = 'Notes',
  showFieldTitle = true,
  showIcon,
  ...input
}: NotesFieldProps) {
  return (
    <View>
      {showFieldTitle && (
        <View testID="field-title" style={{ paddingLeft: 15 }}>
          <Margin vertical={marginVertical} />
          <Heading3 bold>{title}</Heading3>
          <Margin vertical={2} />
        </View>
      )}
      <View style={styles.box}>
        <Input
          {...input}
          aria-label={title}
          label={showFieldTitle ? label : title}
          multiline
          maxLength={4000}
          showCharsLeft
          returnKeyCloseKeyboard
          icon={showIcon ? 'pencil' : undefined}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', borderRadius: theme.tokens.borderRadius.medium },
});
