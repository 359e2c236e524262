import { ask } from '@/device/ask';
import { ForPartnerEngineer, privateTag } from '@/jobs/cards/storySamples';
import { Story, type StorySet } from '@/ui/catalogue';
import { ActionList } from '@/ui/kit/ActionList';
import { DocumentCard } from './DocumentCard';

const invoice = {
  documentLabel: 'Invoice',
  contactName: 'Contact Name',
  addressText: 'Address postcode',
  amount: 210,
  dateLabel: 'Due',
  dateText: 'Tue 25 Jan',
};
const look = { width: 18, height: 16, labelWeightLight: true };

export default {
  Standard: () => (
    <ForPartnerEngineer>
      <Story title="simple">
        <DocumentCard
          {...invoice}
          documentSubLabel="Recall"
          brandTag={{ ...privateTag, label: 'Invoice' }}
          status={{ label: 'Sent & Unpaid', color: 'lime' }}
        />
      </Story>
      <Story title="With actions">
        <DocumentCard
          {...invoice}
          documentSubLabel="Boiler Service"
          status={{ label: 'Sent', color: 'success' }}
          actionList={
            <ActionList
              actions={[
                { ...look, label: 'Send', icon: 'send', onPress: () => void ask('Message sent!') },
                { ...look, label: 'Mark as paid', icon: 'GBP', onPress: () => void ask('Paid!') },
              ]}
            />
          }
        />
      </Story>
    </ForPartnerEngineer>
  ),
} satisfies StorySet;
