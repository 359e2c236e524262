import { useState, type ReactNode } from 'react';
import { action, Story, type StorySet } from '@/ui/catalogue';
import { ActionModal } from './ActionModal';
import { CTAButton } from './CTAButton';
import { P, Strong } from './P';

const address = (
  <P>
    {'Flat 4, Harbour House\n18 Quay Street\n'}
    <Strong>Bristol BS1 4DJ</Strong>
  </P>
);

export default {
  Standard: () => (
    <Story title="Simple">
      <ModalToggle title="Show Address Modal">
        <ActionModal.Action onPress={action('Press')}>{address}</ActionModal.Action>
        <ActionModal.Action onPress={action('Press')}>{address}</ActionModal.Action>
        <ActionModal.Action onPress={action('Press')}>{address}</ActionModal.Action>
      </ModalToggle>
    </Story>
  ),
} satisfies StorySet;

function ModalToggle({ title, children }: { title: string; children: ReactNode }) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <CTAButton onPress={() => setIsVisible(!isVisible)}>{title}</CTAButton>
      <ActionModal isVisible={isVisible} onDismiss={() => setIsVisible(false)}>
        {children}
      </ActionModal>
    </>
  );
}
