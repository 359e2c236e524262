/*
 * Shows the title line in the catalogue twice, without and with the job's number, as the number is
 * optional.
 */
import { Story, type StorySet } from '@/ui/catalogue';
import { DocumentDetails } from './cardParts';

export default {
  Standard: () => (
    <>
      <Story title="Simple">
        <DocumentDetails documentLabel="Boiler Service" />
      </Story>
      <Story title="With ID">
        <DocumentDetails documentLabel="Boiler Service" idTagLabel="123456" />
      </Story>
    </>
  ),
} satisfies StorySet;
