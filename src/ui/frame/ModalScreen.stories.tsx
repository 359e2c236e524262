import { useState } from 'react';
import { mainToasts } from '@/core/toast';
import { action, type StorySet } from '@/ui/catalogue';
import { StoryPhone } from '@/ui/catalogue/StoryPhone';
import { CTAButton } from '../kit/CTAButton';
import { Input } from '../kit/Input';
import { P } from '../kit/P';
import { ModalScreen } from './ModalScreen';

const save = { title: 'Save', onPress: action('Save') };

export default {
  Form: () => (
    <StoryPhone>
      <ModalScreen
        title="Tax Details"
        action={save}
        background="grey"
        footer={<CTAButton onPress={action('Submit')}>Submit</CTAButton>}
      >
        <Input label="VAT number" onValueChange={() => {}} />
        <CTAButton
          variant="secondary"
          onPress={() => mainToasts.showToast('Failed to save tax details', { mode: 'error' })}
        >
          Fail
        </CTAButton>
      </ModalScreen>
    </StoryPhone>
  ),
  'Saving closes': () => {
    const [isOpen, setOpen] = useState(false);
    return (
      <StoryPhone>
        {isOpen ? (
          <SavingModal onClose={() => setOpen(false)} />
        ) : (
          <CTAButton onPress={() => setOpen(true)}>Edit</CTAButton>
        )}
      </StoryPhone>
    );
  },
  Busy: () => (
    <StoryPhone>
      <ModalScreen title="Edit Job" action={{ ...save, isBusy: true }} busy>
        <P>Nothing here can be pressed while it is being saved.</P>
      </ModalScreen>
    </StoryPhone>
  ),
  Picker: () => (
    <StoryPhone>
      <ModalScreen
        title="October 2026"
        close={{ icon: 'cross' }}
        onToday={action('Today')}
        panel={(close) => <P onPress={close}>The colour key</P>}
        action={{ icon: 'plus', title: 'Add New Job', onPress: action('Add') }}
      />
    </StoryPhone>
  ),
  'On a dark ground': () => (
    <StoryPhone>
      <ModalScreen title="Learn more about Autobook" close={{ icon: 'cross' }} background="blue">
        <P color="white">Content</P>
      </ModalScreen>
    </StoryPhone>
  ),
} satisfies StorySet;

function SavingModal({ onClose }: { onClose(): void }) {
  const onPress = () => {
    mainToasts.showToast('Job updated', { mode: 'success' });
    onClose();
  };
  return (
    <ModalScreen title="Edit Job" close={{ onPress: onClose }} action={{ ...save, onPress }} />
  );
}
