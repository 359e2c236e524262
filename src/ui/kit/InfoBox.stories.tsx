/*
 * Shows the info box in the catalogue, once with an icon and once without, where the text has the
 * whole width.
 */
import { Story, type StorySet } from '@/ui/catalogue';
import { Icon } from './Icon';
import { InfoBox } from './InfoBox';
import { P } from './P';

export default {
  Standard: () => (
    <>
      <Story title="With an icon">
        <InfoBox icon={<Icon name="repeat" color="action" />}>
          <P>Your customers can book into these slots every week.</P>
        </InfoBox>
      </Story>
      <Story title="Text only">
        <InfoBox>
          <P>A date can differ from the week.</P>
        </InfoBox>
      </Story>
    </>
  ),
} satisfies StorySet;
