import { StyleSheet } from 'react-native';
import { Card } from '@/ui/kit/Card';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading3 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { P } from '@/ui/kit/P';
import { theme, type IconName } from '@/ui/theme';

type Props = {
  icon: IconName;
  headingText: string;
  paragraphText?: string;
  buttonText: string;
  buttonHandler(): void;
};

/** One source of contacts. */
export const ImportCard = ({
  icon,
  headingText,
  paragraphText,
  buttonText,
  buttonHandler,
}: Props) => (
  <Card style={styles.card}>
    <Icon name={icon} color="action" width={40} height={40} />
    <Heading3 align="center">{headingText}</Heading3>
    {paragraphText && (
      <P size={1} color="dark" align="center">
        {paragraphText}
      </P>
    )}
    {/* Two sources have the same label. */}
    <CTAButton accessibilityLabel={`${buttonText}: ${headingText}`} onPress={buttonHandler}>
      {buttonText}
    </CTAButton>
  </Card>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: theme.tokens.space[3] },
});
