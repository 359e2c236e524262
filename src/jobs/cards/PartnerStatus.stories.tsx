import { Story, type StorySet } from '@/ui/catalogue';
import { PartnerStatus } from './cardParts';
import { ForPartnerEngineer, partnerTag, privateTag } from './storySamples';

const status = { label: 'Status', color: 'success' } as const;

const statuses = [
  ['Booking', 'dark', 'Booking'],
  ['Uncompleted', 'warning', 'Uncompleted'],
  ['Booked', 'action', 'Booked 12-16'],
  ['Done', 'success', 'Done'],
] as const;

export default {
  Standard: () => (
    <Story title="Simple">
      <PartnerStatus brandTag={{ ...partnerTag, label: 'Brand' }} status={status} />
    </Story>
  ),
  Brands: () => (
    <ForPartnerEngineer>
      <Story title="Brightwell Cover">
        <PartnerStatus brandTag={partnerTag} status={status} />
      </Story>
      <Story title="Private">
        <PartnerStatus brandTag={privateTag} status={status} />
      </Story>
    </ForPartnerEngineer>
  ),
  Status: () =>
    statuses.map(([title, color, label]) => (
      <Story key={title} title={title}>
        <PartnerStatus brandTag={partnerTag} status={{ label, color }} />
      </Story>
    )),
} satisfies StorySet;
