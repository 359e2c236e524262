/*
 * Shows the customer's lines once in the catalogue, with a name and an address.
 */
import { Story, type StorySet } from '@/ui/catalogue';
import { CustomerDetails } from './cardParts';

export default {
  Standard: () => (
    <Story title="Simple">
      <CustomerDetails contactName="Grace Okafor" addressText="Leeds LS1 4DY" />
    </Story>
  ),
} satisfies StorySet;
