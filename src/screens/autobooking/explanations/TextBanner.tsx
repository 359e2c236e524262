import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BannerCard } from '@/ui/frame/BannerCard';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';

type Props = Pick<ComponentProps<typeof BannerCard>, 'icon' | 'placeholderImage'> & {
  title: string;
  lines: string[];
  /** On blue, or white with blue. */
  isBlue?: boolean;
  /** What follows the lines: buttons, above all. */
  children?: ReactNode;
};

/** A card that says several things and offers one or two. */
export const TextBanner = ({ title, lines, isBlue = false, children, ...head }: Props) => (
  <BannerCard {...head} background={isBlue ? 'blue' : 'white'} iconBackground="blue">
    <P
      role="heading"
      aria-level={2}
      color={isBlue ? 'white' : 'action'}
      size={4}
      lineHeight={4}
      weight="600"
      align="center"
    >
      {title}
    </P>
    <View style={styles.content}>
      {lines.map((line) => (
        <P key={line} color={isBlue ? 'white' : 'dark'} align="center">
          {line}
        </P>
      ))}
      {children}
    </View>
  </BannerCard>
);

const { space } = theme.tokens;
const styles = StyleSheet.create({ content: { gap: space[4], marginTop: space[3] } });
