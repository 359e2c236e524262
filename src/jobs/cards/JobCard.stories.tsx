/*
 * Puts the parts of a card together in the catalogue, to show how they look as one. The stories
 * feed sample values to a local `JobCard`, which stacks the row of partner and duration, the
 * title, the customer and then the actions. That component is declared below the stories that use
 * it; this works because they are functions, run only after the module has loaded.
 */
import type { ReactNode } from 'react';
import { ask } from '@/device/ask';
import { Story, type StorySet } from '@/ui/catalogue';
import { ActionList } from '@/ui/kit/ActionList';
import { Card } from '@/ui/kit/Card';
import { Stack } from '@/ui/kit/Stack';
import type { JobTag } from '../job';
import {
  CardRow,
  CustomerDetails,
  DocumentDetails,
  JobDuration,
  PartnerStatus,
  type StatusInfo,
} from './cardParts';
import { ForPartnerEngineer, privateTag } from './storySamples';

/**
 * `as const` keeps "success" a literal: widened to string it would no longer fit a colour's type.
 * Stories spread this and add only what differs.
 */
const job = {
  contactName: 'Contact Name',
  idTagLabel: '123456',
  documentLabel: 'Boiler Service',
  addressText: 'Address postcode',
  duration: '45 mins',
  brandTag: privateTag,
  status: { label: 'Done', color: 'success' },
} as const;

/**
 * Makes one button whose press asks a question with `answer` as its text, in place of really
 * calling or texting. `void` drops what `ask` returns, so that `onPress` gives back nothing.
 */
const action = (label: string, icon: 'calendar' | 'phone' | 'sms', answer: string) =>
  ({ label, icon, color: 'dark', onPress: () => void ask(answer) }) as const;

export default {
  Standard: () => (
    <ForPartnerEngineer>
      <Story title="simple">
        <JobCard {...job} />
      </Story>
      <Story title="With actions">
        <JobCard
          {...job}
          actionList={
            <ActionList
              divider
              actions={[
                action('Reschedule', 'calendar', 'Rescheduled!'),
                action('Call', 'phone', 'Ringing!'),
                action('SMS', 'sms', 'Text Sent!'),
              ]}
            />
          }
        />
      </Story>
    </ForPartnerEngineer>
  ),
  // The sparse case: no partner, duration or number, and a status without a colour. It also stands
  // outside `ForPartnerEngineer`, unlike the stories above.
  Selectable: () => (
    <Story title="simple">
      <JobCard
        contactName="Contact Name"
        documentLabel="Service"
        addressText="Address Code"
        status={{ label: 'Status' }}
        isSelectable
      />
    </Story>
  ),
} satisfies StorySet;

/**
 * Everything is optional, so that a story can leave out any part and show what remains.
 */
type Props = {
  brandTag?: JobTag;
  status?: StatusInfo;
  duration?: string;
  documentLabel?: string;
  idTagLabel?: string;
  contactName?: string;
  addressText?: string;
  actionList?: ReactNode;
  isSelectable?: boolean;
};

/** A job in the look of its papers. */
const JobCard = ({
  brandTag,
  status,
  duration,
  documentLabel,
  idTagLabel,
  contactName,
  addressText,
  actionList,
  isSelectable,
}: Props) => (
  <Card role="summary" isSelectable={isSelectable}>
    <Stack spaceBetween={1}>
      <CardRow
        leftSide={<PartnerStatus brandTag={brandTag} status={status} />}
        rightSide={<JobDuration duration={duration} />}
      />
      <DocumentDetails documentLabel={documentLabel} idTagLabel={idTagLabel} />
      <CustomerDetails contactName={contactName} addressText={addressText} />
      {actionList}
    </Stack>
  </Card>
);
