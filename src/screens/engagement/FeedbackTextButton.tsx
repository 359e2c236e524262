import { StyleSheet } from 'react-native';
import { BaseText } from '@/ui/kit/BaseText';
import { Touchable } from '@/ui/kit/Touchable';
import { createTypographyStyle, theme } from '@/ui/theme';

type Props = { text: string; isSelected: boolean; onPress(): void; testID: string };

/** One of the answers to choose from. */
export const FeedbackTextButton = ({ text, isSelected, onPress, testID }: Props) => (
  <Touchable
    noSlop
    role="radio"
    aria-label={text}
    aria-checked={isSelected}
    onPress={onPress}
    testID={testID}
    style={[styles.button, isSelected && styles.selected]}
  >
    <BaseText align="center" base={[styles.text, isSelected && styles.selectedText]}>
      {text}
    </BaseText>
  </Touchable>
);

const { base, variant } = theme.cta;
const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  button: {
    width: '100%',
    paddingHorizontal: space[base.paddingHorizontalSmall],
    paddingVertical: space[base.paddingVerticalSmall],
    borderWidth: 1,
    borderColor: colors.border.grey,
    borderRadius: borderRadius[base.borderRadius],
  },
  selected: { backgroundColor: colors.background[variant.primary.backgroundColor ?? 'action'] },
  text: {
    ...createTypographyStyle(theme.tokens, theme.heading.heading3),
    fontWeight: '400',
    color: colors.tag.white.text,
  },
  selectedText: { color: colors.message.white },
});
