import { useState, type ReactNode } from 'react';
import { Story, type StorySet } from '@/ui/catalogue';
import { CTAButton } from './CTAButton';
import { FormModal } from './FormModal';
import { P } from './P';

export default {
  Standard: () => (
    <Story title="Simple">
      <ModalToggle title="Show Form Modal">
        <P>Form Modal</P>
      </ModalToggle>
    </Story>
  ),
} satisfies StorySet;

function ModalToggle({ title, children }: { title: string; children: ReactNode }) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <CTAButton onPress={() => setIsVisible(!isVisible)}>{title}</CTAButton>
      <FormModal header={title} isVisible={isVisible} onDismiss={() => setIsVisible(false)}>
        {children}
      </FormModal>
    </>
  );
}
