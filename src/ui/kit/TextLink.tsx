import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { createTypographyStyle, theme } from '@/ui/theme';
import { BaseText } from './BaseText';
import { Touchable } from './Touchable';

type TextLinkProps = ViewProps & { onPress?: () => void; children?: ReactNode };

export function TextLink({ onPress, children, style, ...view }: TextLinkProps) {
  return (
    <View {...view} style={[styles.box, style]}>
      <Touchable onPress={onPress}>
        <BaseText base={styles.text} color={variant.primary.textColor}>
          {children}
        </BaseText>
      </Touchable>
    </View>
  );
}

const { base, variant } = theme.textLink;
const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  text: createTypographyStyle(theme.tokens, base.text),
});
