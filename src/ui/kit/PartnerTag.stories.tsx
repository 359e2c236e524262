import { Story, type StorySet } from '@/ui/catalogue';
import { PartnerTag } from './PartnerTag';

export default {
  Standard: () => (
    <Story title="Private">
      <PartnerTag width={60} color="purple" textTransform="none" label="Private" />
    </Story>
  ),
} satisfies StorySet;
