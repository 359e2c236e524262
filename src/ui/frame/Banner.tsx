import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { theme, type SpaceKey } from '@/ui/theme';
import { palette } from '@/ui/theme/palette';
import { CTAButton } from '../kit/CTAButton';
import { Heading1 } from '../kit/Heading';
import { P } from '../kit/P';

type BannerProps = {
  subtitle?: string;
  title: string;
  text?: string;
  /** In a coloured pill. */
  highlightText?: string;
  smallText?: string;
  primaryButtonText?: string;
  primaryButtonAction?(): void;
  primaryButtonBusy?: boolean;
  secondaryButtonText?: string;
  secondaryButtonAction?(): void;
  theme?: keyof typeof bannerThemeColors;
  /** Room below. */
  margin?: SpaceKey;
};

/** A large coloured card that offers something. */
export function Banner({
  subtitle,
  title,
  text,
  highlightText,
  smallText,
  primaryButtonText,
  primaryButtonAction,
  primaryButtonBusy,
  secondaryButtonText,
  secondaryButtonAction,
  theme: themeName = 'white',
  margin,
}: BannerProps) {
  const look = bannerThemeColors[themeName];
  return (
    <LinearGradient
      colors={look.gradient}
      {...DOWN_TO_THE_RIGHT}
      style={[styles.card, { marginBottom: margin && space[margin] }]}
    >
      {subtitle && (
        <P size={1} weight="600" textTransform="uppercase" color={look.textColor} align="center">
          {subtitle}
        </P>
      )}
      <Heading1 color={look.textColor} align="center">
        {title}
      </Heading1>
      {text && (
        <P color={look.textColor} align="center">
          {text}
        </P>
      )}
      {!!highlightText && <InlineBanner theme={themeName} text={highlightText} />}
      {smallText && (
        <P size={1} weight={look.smallTextWeight} color={look.smallTextColor} align="center">
          {smallText}
        </P>
      )}
      {primaryButtonAction && (
        <CTAButton
          variant={look.primaryButtonVariant}
          busy={primaryButtonBusy}
          onPress={primaryButtonAction}
        >
          {primaryButtonText}
        </CTAButton>
      )}
      {secondaryButtonAction && (
        <CTAButton variant={look.secondaryButtonVariant} onPress={secondaryButtonAction}>
          {secondaryButtonText}
        </CTAButton>
      )}
    </LinearGradient>
  );
}

type InlineBannerProps = { theme: keyof typeof bannerThemeColors; text: string };

/** A pill that hurries the engineer a little. */
export function InlineBanner({ theme: themeName, text }: InlineBannerProps) {
  const { highlightTextColor, highlightTextBackground } = bannerThemeColors[themeName];
  return (
    <View style={[styles.pill, { backgroundColor: highlightTextBackground }]}>
      <P weight="600" textTransform="uppercase" color={highlightTextColor} align="center">
        {text}
      </P>
    </View>
  );
}

const bannerThemeColors = {
  purple: {
    textColor: 'white',
    highlightTextColor: 'white',
    highlightTextBackground: palette.translucentOrange,
    smallTextColor: 'lightPurple',
    smallTextWeight: '600',
    gradient: [palette.offer.top, palette.offer.bottom],
    primaryButtonVariant: 'whiteWithPurple',
    secondaryButtonVariant: 'purple',
  },
  white: {
    textColor: 'purple',
    highlightTextColor: 'error',
    highlightTextBackground: palette.grey.lighter,
    smallTextColor: 'black',
    smallTextWeight: 'normal',
    gradient: [palette.white, palette.white],
    primaryButtonVariant: 'purple',
    secondaryButtonVariant: 'lightWithPurple',
  },
} as const;

/** About 166 degrees. */
const DOWN_TO_THE_RIGHT = { start: { x: 0.38, y: 0 }, end: { x: 0.62, y: 1 } };

const { space, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    rowGap: space[2],
    marginHorizontal: space[4],
    paddingHorizontal: space[4],
    paddingVertical: space[6],
    borderRadius: borderRadius.large,
    overflow: 'hidden',
  },
  pill: {
    alignSelf: 'center',
    paddingHorizontal: space[3],
    paddingVertical: space[1],
    borderRadius: borderRadius.medium,
  },
});
