/*
 * A centred card with an emoji, a heading, a line of text and an optional button, spread over a
 * minimum height. It keeps no state: what a press does is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@/ui/kit/BaseText';
import { Card } from '@/ui/kit/Card';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading3 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';

type Props = {
  /** An emoji. */
  banner: string;
  /**
   * The emoji is hidden from screen readers, so this and the subtitle must carry the meaning
   * alone.
   */
  heading: string;
  subtitle: string;
  /**
   * Left out, no button is drawn and nothing calls onPress.
   */
  buttonText?: string;
  onPress(): void;
};

/** Stands in for figures where there is nothing to count, with the way to change that. */
export const EmptyWidget = ({ banner, heading, subtitle, buttonText, onPress }: Props) => (
  <Card style={styles.card}>
    <BaseText aria-hidden base={styles.banner}>
      {banner}
    </BaseText>
    <View>
      <Heading3 align="center">{heading}</Heading3>
      <P align="center" color="dark">
        {subtitle}
      </P>
    </View>
    {buttonText && (
      <CTAButton variant="tertiary" onPress={onPress}>
        {buttonText}
      </CTAButton>
    )}
  </Card>
);

const styles = StyleSheet.create({
  card: { minHeight: 220, alignItems: 'center', justifyContent: 'space-between' },
  banner: { fontSize: 45, lineHeight: 56 },
});
