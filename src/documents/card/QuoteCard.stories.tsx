import { ask } from '@/device/ask';
import { ForPartnerEngineer } from '@/jobs/cards/storySamples';
import { Story, type StorySet } from '@/ui/catalogue';
import { ActionList } from '@/ui/kit/ActionList';
import { DocumentCard } from './DocumentCard';

const quote = {
  documentLabel: 'Quote',
  documentSubLabel: 'Boiler Service',
  contactName: 'Contact Name',
  amount: 178,
  dateText: 'Tue 25 Jan',
  status: { label: 'Sent', color: 'success' },
} as const;
const look = { width: 18, height: 16, labelWeightLight: true };

export default {
  Standard: () => (
    <ForPartnerEngineer>
      <Story title="Simple">
        <DocumentCard {...quote} addressText="London 123 456" dateLabel="Sent" />
      </Story>
      <Story title="With actions">
        <DocumentCard
          {...quote}
          addressText="Address postcode"
          dateLabel="Due"
          actionList={
            <ActionList
              actions={[
                { ...look, label: 'Send', icon: 'send', onPress: () => void ask('Sent!') },
                {
                  ...look,
                  label: 'Convert To Invoice',
                  icon: 'GBP',
                  onPress: () => void ask('Converted!'),
                },
              ]}
            />
          }
        />
      </Story>
    </ForPartnerEngineer>
  ),
} satisfies StorySet;
