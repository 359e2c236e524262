import { Content, Story, type StorySet } from '@/ui/catalogue';
import { P } from './P';
import { Stack } from './Stack';
import { SummaryItem } from './SummaryItem';

export default {
  Standard: () => (
    <>
      <Story title="Default">
        <SummaryItem label="Summary Item Label">
          <P>Text content</P>
        </SummaryItem>
      </Story>
      <Story title="Any content allowed">
        <SummaryItem label="Summary Item Label">
          <Content outline="dashed" />
        </SummaryItem>
      </Story>
      <Story title="Icon">
        <SummaryItem label="Summary Item Label" iconRight="phone">
          <Content outline="dashed" />
        </SummaryItem>
      </Story>
      <Story title="Example">
        <Stack spaceBetween={1}>
          <SummaryItem label="Problem">
            <P>Boiler Pressure Hi/Lo</P>
          </SummaryItem>
          <SummaryItem label="Boiler Type">
            <P>Worcester Bosch Greenstar 25i</P>
          </SummaryItem>
        </Stack>
      </Story>
    </>
  ),
} satisfies StorySet;
