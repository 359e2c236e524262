import { action, ModalToggle, Story, type StorySet } from '@/ui/catalogue';
import { ActionModal } from './ActionModal';
import { P, Strong } from './P';

const option = (
  <ActionModal.Action onPress={action('Press')}>
    <P>
      {'Flat 4, Harbour House\n18 Quay Street\n'}
      <Strong>Bristol BS1 4DJ</Strong>
    </P>
  </ActionModal.Action>
);

export default {
  Standard: () => (
    <Story title="Simple">
      <ModalToggle title="Show Address Modal">
        {(sheet) => (
          <ActionModal {...sheet} label="Addresses">
            {option}
            {option}
            {option}
          </ActionModal>
        )}
      </ModalToggle>
    </Story>
  ),
} satisfies StorySet;
