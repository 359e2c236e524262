import { StyleSheet, View } from 'react-native';
import { useRouteParams } from '@/core/navigation/useNavigation';
import { autobookPictures } from '@/ui/frame/autobookPictures';
import { BannerCard } from '@/ui/frame/BannerCard';
import { Heading2 } from '@/ui/kit/Heading';
import { P, Strong } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { explanations } from './explanations';
import { ExplanationScreen } from './ExplanationScreen';

/** Explains one part of autobooking. */
export function AutobookEducationalGenericModal() {
  const { modalName } = useRouteParams('AutobookEducationalGenericModal');
  const { title, text, icon, iconColor, picture, sections } =
    explanations[modalName] ?? explanations.Availability;
  return (
    <ExplanationScreen>
      <BannerCard
        background="blue"
        icon={icon}
        iconColor={iconColor ?? 'action'}
        graphic={autobookPictures[picture]}
      >
        <P role="heading" color="white" size={28} lineHeight={34} weight="600" align="center">
          {title}
        </P>
        <P color="white" size={3} align="center" style={styles.text}>
          {text}
        </P>
      </BannerCard>
      <View style={styles.sections}>
        {sections.map(({ heading, paragraphs }) => (
          <View key={heading} style={styles.section}>
            <Heading2 style={styles.heading}>{heading}</Heading2>
            {paragraphs.map((paragraph) => (
              <P key={paragraph}>{withBoldWords(paragraph)}</P>
            ))}
          </View>
        ))}
      </View>
    </ExplanationScreen>
  );
}

const withBoldWords = (text: string) =>
  text.split('*').map((part, index) => (index % 2 ? <Strong key={index}>{part}</Strong> : part));

const { space, colors, typography } = theme.tokens;
const styles = StyleSheet.create({
  text: { marginTop: space[2] },
  sections: {
    flexGrow: 1,
    gap: space[8],
    padding: space[4],
    paddingVertical: space[8],
    backgroundColor: colors.background.lightest,
  },
  section: { gap: space[5] },
  heading: {
    fontFamily: typography.fontFamily.body.semiBold,
    fontWeight: '600',
    lineHeight: typography.lineHeight[28],
  },
});
