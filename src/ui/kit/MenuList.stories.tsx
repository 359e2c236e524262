import { action, Story, type StorySet } from '@/ui/catalogue';
import { MenuList } from './MenuList';

const { Item } = MenuList;

export default {
  Standard: () => (
    <>
      <Story title="Default">
        <MenuList>
          <Item onPress={action('Item 1')}>Item 1</Item>
          <Item onPress={action('Item 2')}>Item 2</Item>
          <Item>Item 3 (no interaction)</Item>
        </MenuList>
      </Story>
      <Story title="Icons">
        <MenuList>
          <Item iconLeft="robot" onPress={action('Item 1')}>
            Item 1
          </Item>
          <Item iconRight="arrowRight" onPress={action('Item 2')}>
            Item 2
          </Item>
          <Item iconLeft="calendar" iconRight="launch" onPress={action('Item 3')}>
            Item 3
          </Item>
        </MenuList>
      </Story>
      <Story title="Values">
        <MenuList>
          <Item iconLeft="robot" value="yes" onPress={action('Item 1')}>
            Item 1
          </Item>
          <Item value="999" iconRight="arrowRight" onPress={action('Item 2')}>
            Item 2
          </Item>
          <Item value="25 mins" onPress={action('Item 3')}>
            Item 3
          </Item>
          <Item value={0} onPress={action('Zero value')}>
            Zero value
          </Item>
        </MenuList>
      </Story>
    </>
  ),
} satisfies StorySet;
