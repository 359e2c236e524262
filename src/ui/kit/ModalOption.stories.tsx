import { useState } from 'react';
import { Story, type StorySet } from '@/ui/catalogue';
import { CTAButton } from './CTAButton';
import { FormModal } from './FormModal';
import { ModalOption } from './ModalOption';

export default {
  Standard: () => (
    <Story title="Simple">
      <ModalToggle title="Show modal" />
    </Story>
  ),
} satisfies StorySet;

function ModalToggle({ title }: { title: string }) {
  const [isVisible, setIsVisible] = useState(false);
  const hide = () => setIsVisible(false);
  return (
    <>
      <CTAButton onPress={() => setIsVisible(!isVisible)}>{title}</CTAButton>
      <FormModal isVisible={isVisible} onDismiss={hide}>
        <ModalOption title="A modal option" icon="invoices" onPress={hide} />
      </FormModal>
    </>
  );
}
