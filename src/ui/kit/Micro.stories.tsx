import { Content, Story, type StorySet } from '@/ui/catalogue';
import { Micro } from './Micro';

export default {
  Standard: () => (
    <>
      <Story title="Default">
        <Micro>Micro content</Micro>
      </Story>
      <Story title="Action">
        <Micro color="action">Micro content</Micro>
      </Story>
      <Story title="Error">
        <Micro color="error">Micro content</Micro>
      </Story>
      <Story title="Info Example">
        <Micro color="mid">ADDED: 11/05/2021</Micro>
        <Content outline="dashed" />
      </Story>
      <Story title="Skeleton">
        <Micro.Skeleton characters={16} />
      </Story>
    </>
  ),
} satisfies StorySet;
