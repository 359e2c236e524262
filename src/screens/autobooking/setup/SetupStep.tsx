import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AutobookTopic } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { Screen } from '@/ui/frame/Screen';
import { FlowStepIndicator } from '@/ui/kit/FlowStepIndicator';
import { Heading3 } from '@/ui/kit/Heading';
import { TextLink } from '@/ui/kit/TextLink';
import { theme } from '@/ui/theme';

export type SetupStepProps = {
  /** The wizard's steps, counted from 0, have their own title; the older track's only tell how far it is. */
  step: { number: number; title: string } | '2/3' | '3/3';
  onNext(): void;
  isBusy?: boolean;
  children: ReactNode;
  testID?: string;
};

/** One page of autobooking's set-up: its settings below, "Next" at the top. */
export function SetupStep({ step, onNext, isBusy, children, testID }: SetupStepProps) {
  const frame =
    typeof step === 'string'
      ? { title: 'Set Up Autobook', subTitle: step }
      : { title: 'Autobook Setup Wizard' };
  return (
    <Screen
      {...frame}
      smallTitle
      back
      actions={[{ title: 'Next', testID: 'next', onPress: onNext, isBusy }]}
      body="fixed"
      testID={testID}
    >
      {typeof step === 'object' && (
        <View style={styles.progress}>
          <FlowStepIndicator numSteps={3} current={step.number} />
          <Heading3 aria-level={2} align="center" color="action" style={styles.title}>
            {step.title}
          </Heading3>
        </View>
      )}
      {children}
    </Screen>
  );
}

/** Leads to the explanation of one topic. */
export function LearnMore({ topic, children }: { topic: AutobookTopic; children: string }) {
  const { navigate } = useNavigation();
  return (
    <TextLink
      style={styles.link}
      onPress={() => navigate('AutobookEducationalGenericModal', { modalName: topic })}
    >
      {children}
    </TextLink>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  progress: { gap: space[3], paddingTop: space[2], paddingBottom: space[3] },
  title: { fontSize: 20 },
  link: { alignItems: 'flex-start' },
});
