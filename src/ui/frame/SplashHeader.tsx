import type { ReactNode } from 'react';
import { StyleSheet, type Animated } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useIsImpersonated } from '@/core/services/userContext';
import { theme } from '@/ui/theme';
import { Heading3 } from '../kit/Heading';
import { Micro } from '../kit/Micro';
import { HeaderBar } from './HeaderBar';
import { HeaderButton, type HeaderButtonSpec } from './HeaderButton';

export type SplashHeaderProps = {
  title?: string;
  /** Follows the title in brackets, such as the step of a wizard. */
  subTitle?: string;
  /** "Back" at the left; a record changes what it does or how it is read out. */
  back?: boolean | Partial<HeaderButtonSpec>;
  /** Stands at the left in place of "Back". */
  left?: ReactNode;
  actions?: HeaderButtonSpec[];
  /** Of the content below: its large title fades into the bar as it scrolls away. */
  scrollOffsetY?: Animated.Value;
};

/** The bar at the top of a full screen. */
export function SplashHeader({
  title,
  subTitle,
  back,
  left,
  actions,
  scrollOffsetY,
}: SplashHeaderProps) {
  const isImpersonated = useIsImpersonated();
  const titleOpacity = scrollOffsetY?.interpolate({
    inputRange: [34, 44],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <SafeAreaView
      edges={['top']}
      role="banner"
      testID="header"
      style={[styles.header, isImpersonated && styles.impersonated]}
    >
      <HeaderBar
        height={48}
        left={left ?? (back && <BackButton {...(back === true ? {} : back)} />)}
        right={actions?.map((action) => (
          <HeaderButton key={action.title ?? action.icon} {...action} />
        ))}
        title={
          <>
            {title && (
              <Heading3 aria-level={1} numberOfLines={1} style={styles.title}>
                {title}
              </Heading3>
            )}
            {subTitle && <Micro style={styles.subTitle}> ({subTitle})</Micro>}
          </>
        }
        titleOpacity={titleOpacity}
        isRepeated={scrollOffsetY !== undefined}
      />
    </SafeAreaView>
  );
}

function BackButton(spec: Partial<HeaderButtonSpec>) {
  const { goBack } = useNavigation();
  return <HeaderButton title="Back" icon="arrowLeft" onPress={goBack} {...spec} />;
}

const { background } = theme.tokens.colors;
const styles = StyleSheet.create({
  header: { backgroundColor: background.splash, zIndex: 1 },
  // Staff who act as an engineer see that they do.
  impersonated: { backgroundColor: background.mid },
  title: { flexShrink: 1 },
  subTitle: { flexShrink: 0 },
});
