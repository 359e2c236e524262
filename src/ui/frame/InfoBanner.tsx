import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme, type BackgroundColorKey, type MessageColorKey, type SpaceKey } from '@/ui/theme';
import { CTAButton } from '../kit/CTAButton';
import { Heading2 } from '../kit/Heading';
import { P } from '../kit/P';
import { BannerCard } from './BannerCard';

/** A button is drawn only when its text isn't empty. */
export type BannerAction = { text?: string; busy?: boolean; onPress?(): void };

export type InfoBannerProps = Omit<
  ComponentProps<typeof BannerCard>,
  'tag' | 'background' | 'children'
> & {
  colorTheme?: keyof typeof infoBannerThemeColors;
  tagText?: string;
  title?: string;
  text?: ReactNode;
  align?: 'left' | 'center' | 'right';
  /** Beside the title, and beside the text when no button follows it. */
  paddingHorizontal?: SpaceKey;
  primaryAction?: BannerAction;
  secondaryAction?: BannerAction;
};

/** Explains or offers something: as the empty state of a list, above all. */
export function InfoBanner({
  colorTheme = 'white',
  tagText,
  title,
  text,
  align = 'center',
  paddingHorizontal,
  primaryAction,
  secondaryAction,
  ...card
}: InfoBannerProps) {
  const { background, color, iconColor } = infoBannerThemeColors[colorTheme];
  const isWhite = colorTheme === 'white';
  const beside = paddingHorizontal && { paddingHorizontal: space[paddingHorizontal] };
  const tag = !!tagText && (
    <View style={[styles.tag, { alignSelf: alignments[align] }]}>
      <P color="white" size={1} weight="600" textTransform="uppercase">
        {tagText}
      </P>
    </View>
  );
  return (
    <BannerCard iconColor={iconColor} {...card} tag={tag} background={background}>
      {isWhite ? (
        <P size={3} weight="600" align={align} style={[styles.title, beside]}>
          {title}
        </P>
      ) : (
        <Heading2 color="white" align={align} style={[styles.title, beside]}>
          {title}
        </Heading2>
      )}
      {!!text && (
        <P
          color={color}
          size={isWhite ? 1 : 3}
          align={align}
          style={primaryAction ? styles.aboveButton : beside}
        >
          {text}
        </P>
      )}
      {!!primaryAction?.text && (
        <CTAButton
          variant={isWhite ? 'lightWithPurple' : 'white'}
          busy={primaryAction.busy}
          onPress={primaryAction.onPress}
        >
          {primaryAction.text}
        </CTAButton>
      )}
      {!!secondaryAction?.text && (
        <CTAButton onPress={secondaryAction.onPress} style={styles.secondary}>
          {secondaryAction.text}
        </CTAButton>
      )}
    </BannerCard>
  );
}

type BannerColors = {
  background: BackgroundColorKey;
  color: MessageColorKey;
  iconColor: MessageColorKey;
};

const infoBannerThemeColors = {
  white: { background: 'white', color: 'dark', iconColor: 'action' },
  orange: { background: 'orange', color: 'white', iconColor: 'orange' },
  purple: { background: 'darkestPurple', color: 'white', iconColor: 'darkestPurple' },
  green: { background: 'green', color: 'white', iconColor: 'green' },
  blue: { background: 'blue', color: 'white', iconColor: 'action' },
} satisfies Record<string, BannerColors>;

const alignments = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;
const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  tag: {
    marginBottom: space[8],
    paddingHorizontal: space[2],
    paddingVertical: space[1],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.purple,
  },
  title: { marginBottom: space[2] },
  aboveButton: { marginBottom: space[4] },
  secondary: { marginTop: space[2] },
});
