import { StyleSheet } from 'react-native';
import { createTypographyStyle, theme } from '@/ui/theme';
import { BaseText } from './BaseText';

/** The asterisk after the label of a field that must be filled. */
export const RequiredMark = () => <BaseText base={styles.mark}>{' *'}</BaseText>;

const styles = StyleSheet.create({
  mark: { ...createTypographyStyle(theme.tokens, theme.input.requiredText), flexShrink: 0 },
});
