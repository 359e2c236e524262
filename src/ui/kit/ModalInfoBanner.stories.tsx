import { Story, type StorySet } from '@/ui/catalogue';
import { ModalInfoBanner } from './ModalInfoBanner';
import { Strong } from './P';

const reminder = 'We will send you and your customer a notification 2 weeks before the due date.';

export default {
  Standard: () => (
    <>
      <Story title="Single message with icon">
        <ModalInfoBanner
          infoBannerItems={[{ icon: 'info', color: 'action', labelNode: reminder }]}
        />
      </Story>
      <Story title="Multiple messages with icon">
        <ModalInfoBanner
          infoBannerItems={[
            {
              icon: 'info',
              color: 'action',
              labelNode: (
                <>
                  We’ll send you a notification on <Strong>12th July 2023</Strong>
                </>
              ),
            },
            {
              icon: 'info',
              color: 'darkOrange',
              labelNode: 'No email for customer, edit contact to also send a reminder to them.',
            },
          ]}
        />
      </Story>
      <Story title="Single message without icon">
        <ModalInfoBanner infoBannerItems={[{ color: 'action', labelNode: reminder }]} />
      </Story>
    </>
  ),
} satisfies StorySet;
