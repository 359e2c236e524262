import { View } from 'react-native';
import { FieldMessage } from '@/ui/kit/FieldMessage';
import { Input } from '@/ui/kit/Input';

type Props = {
  /** On which the comment will stand. */
  word: string;
  value?: string | null;
  onChange(comment: string): void;
};

export const AdditionalCommentInput = ({ word, value, onChange }: Props) => (
  <View>
    <Input
      label="Additional comments for customer"
      icon="pencil"
      multiline
      maxLength={4000}
      returnKeyType="default"
      value={value ?? ''}
      onValueChange={onChange}
    />
    <FieldMessage text={toCommentNote(word)} />
  </View>
);

export const toCommentNote = (word: string) =>
  `The above description will appear at the end of the ${word}.`;
