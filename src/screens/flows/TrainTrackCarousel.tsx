import { useRef, useState, type ReactNode } from 'react';
import {
  Image,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
  type ScrollViewInstance,
} from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { CTAButton } from '@/ui/kit/CTAButton';
import { FlowStepIndicator } from '@/ui/kit/FlowStepIndicator';
import { Heading2 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { Touchable } from '@/ui/kit/Touchable';
import { theme } from '@/ui/theme';

export type CarouselPage = {
  title: string;
  text: string;
  image: ImageSourcePropType;
  /** Behind the picture. */
  background: string;
};

type Props = {
  pages: CarouselPage[];
  onComplete(): void;
  onSkip(): void;
  onCompleteButtonText?: string;
  /** On the last page; the completion is a large button there then. */
  secondaryAction?: { text: string; onPress(): void };
  busy?: boolean;
};

/** Pictures with a few words each, to swipe or press through. */
export function TrainTrackCarousel({
  pages,
  onComplete,
  onSkip,
  onCompleteButtonText = 'Done',
  secondaryAction,
  busy,
}: Props) {
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const pager = useRef<ScrollViewInstance>(null);
  const [index, setIndex] = useState(0);
  const isLast = index >= pages.length - 1;
  const turnTo = (page: number) => pager.current?.scrollTo({ x: page * width });

  return (
    <SafeAreaView edges={['top', 'bottom']} role="main" style={styles.screen}>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        // A browser never tells that a page has come to rest.
        onScroll={({ nativeEvent }) => {
          const nearest = Math.round(nativeEvent.contentOffset.x / width);
          setIndex(Math.min(Math.max(nearest, 0), pages.length - 1));
        }}
      >
        {pages.map((page) => (
          <Page key={page.title} {...page} width={width}>
            {secondaryAction && page === pages.at(-1) && (
              <View style={styles.lastActions}>
                <CTAButton busy={busy} onPress={onComplete}>
                  {onCompleteButtonText}
                </CTAButton>
                <CTAButton variant="tertiary" onPress={secondaryAction.onPress}>
                  {secondaryAction.text}
                </CTAButton>
              </View>
            )}
          </Page>
        ))}
      </ScrollView>

      <View style={styles.bar}>
        <View style={styles.side}>
          {index > 0 && <TextButton text="Back" color="mid" onPress={() => turnTo(index - 1)} />}
        </View>
        <FlowStepIndicator numSteps={pages.length} current={index} />
        <View style={[styles.side, styles.right]}>
          {!isLast && <TextButton text="Next" onPress={() => turnTo(index + 1)} />}
          {isLast && !secondaryAction && (
            <TextButton text={onCompleteButtonText} onPress={onComplete} />
          )}
        </View>
      </View>

      <View style={[styles.skip, { top }]}>
        <TextButton text="Skip" size={2} color="white" onPress={onSkip} />
      </View>
    </SafeAreaView>
  );
}

type PageProps = CarouselPage & {
  width: number;
  /** Below the words. */
  children: ReactNode;
};

function Page({ title, text, image, background, width, children }: PageProps) {
  return (
    <View style={[styles.page, { width }]} testID="train-track-item">
      <View style={[styles.picture, { backgroundColor: background }]}>
        <Image source={image} resizeMode="cover" style={styles.image} />
      </View>
      <View style={styles.lower}>
        <ScrollView contentContainerStyle={styles.words}>
          <Heading2 align="center">{title}</Heading2>
          <P color="dark" align="center">
            {text}
          </P>
        </ScrollView>
        {children}
      </View>
    </View>
  );
}

type TextButtonProps = {
  text: string;
  size?: 2 | 3;
  color?: 'action' | 'mid' | 'white';
  onPress(): void;
};

function TextButton({ text, size = 3, color = 'action', onPress }: TextButtonProps) {
  return (
    <Touchable onPress={onPress} style={styles.button}>
      <P size={size} color={color} weight="500">
        {text}
      </P>
    </Touchable>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background.white },
  page: { flexGrow: 1 },
  // "Skip" lies over it.
  picture: { flex: 1, minHeight: 56, overflow: 'hidden' },
  // Half of the page, or more where the letters are large.
  lower: { minHeight: '50%', flexShrink: 1 },
  image: { width: '100%', height: '100%' },
  words: { gap: space[1], padding: space[6] },
  lastActions: { gap: space[2], paddingHorizontal: space[4] },
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: space[2] },
  side: { flex: 1, minHeight: 56, alignItems: 'flex-start', justifyContent: 'center' },
  right: { alignItems: 'flex-end' },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: space[2] },
  skip: { position: 'absolute', right: space[2] },
});
