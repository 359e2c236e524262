/*
 * Shows the form sheet in the catalogue behind a toggle, whose render function hands the sheet's
 * props on to it.
 */
import { ModalToggle, Story, type StorySet } from '@/ui/catalogue';
import { FormModal } from './FormModal';
import { P } from './P';

export default {
  Standard: () => (
    <Story title="Simple">
      <ModalToggle title="Show Form Modal">
        {(sheet) => (
          <FormModal {...sheet} header="Show Form Modal">
            <P>Form Modal</P>
          </FormModal>
        )}
      </ModalToggle>
    </Story>
  ),
} satisfies StorySet;
