import { ModalToggle, Story, type StorySet } from '@/ui/catalogue';
import { FormModal } from './FormModal';
import { ModalOption } from './ModalOption';

export default {
  Standard: () => (
    <Story title="Simple">
      <ModalToggle title="Show modal">
        {(sheet) => (
          <FormModal {...sheet}>
            <ModalOption title="A modal option" icon="invoices" onPress={sheet.onDismiss} />
          </FormModal>
        )}
      </ModalToggle>
    </Story>
  ),
} satisfies StorySet;
