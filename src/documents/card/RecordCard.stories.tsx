import { ForPartnerEngineer } from '@/jobs/cards/storySamples';
import { Story, type StorySet } from '@/ui/catalogue';
import { DocumentCard } from './DocumentCard';

const record = {
  documentLabel: 'Service',
  contactName: 'Contact Name',
  addressText: 'Address Code',
  status: { label: 'Unsent' },
  dateLabel: 'Due',
  dateText: 'Tue 25 Jan',
};

export default {
  Standard: () => (
    <ForPartnerEngineer>
      <Story title="simple">
        <DocumentCard {...record} />
      </Story>
    </ForPartnerEngineer>
  ),
  Selectable: () => (
    <ForPartnerEngineer>
      <Story title="simple">
        <DocumentCard {...record} brandTag={null} isSelectable />
      </Story>
    </ForPartnerEngineer>
  ),
} satisfies StorySet;
