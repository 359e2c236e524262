import { Story, type StorySet } from '@/ui/catalogue';
import { CircularProgress } from './CircularProgress';

export default {
  Standard: () => (
    <>
      <Story title="Basic progress indicator">
        <CircularProgress progress={0.25} />
      </Story>
      <Story title="Basic progress indicator, larger font size">
        <CircularProgress progress={0.5} fontSize={34} />
      </Story>
      <Story title="With label">
        <CircularProgress progress={0.33} label="Completed" />
      </Story>
    </>
  ),
} satisfies StorySet;
