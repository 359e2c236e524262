/*
 * Shows the two-sided row in the catalogue with both sides filled, then with each side alone, to
 * check that it holds its layout when one is absent.
 */
import { Story, type StorySet } from '@/ui/catalogue';
import { CardRow, JobDuration, PartnerStatus } from './cardParts';
import { ForPartnerEngineer, privateTag } from './storySamples';

const status = { label: 'Status', color: 'success' } as const;
/**
 * Built once and shared by the stories: React elements don't change, so one may stand in several
 * places.
 */
const left = <PartnerStatus brandTag={privateTag} status={status} />;
const right = <JobDuration duration="20 mins" />;

export default {
  Standard: () => (
    <ForPartnerEngineer>
      <Story title="Left Side and Right Side">
        <CardRow leftSide={left} rightSide={right} />
      </Story>
      <Story title="Left Side">
        <CardRow leftSide={left} />
      </Story>
      <Story title="Right Side">
        <CardRow rightSide={right} />
      </Story>
    </ForPartnerEngineer>
  ),
} satisfies StorySet;
