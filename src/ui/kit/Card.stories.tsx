import { Content, Example, Story, type StorySet } from '@/ui/catalogue';
import { Card } from './Card';

const content = <Content text="Empty Card" />;

export default {
  Standard: () => (
    <>
      <Story title="Default">
        <Card>{content}</Card>
      </Story>
      <Story title="Base With shadow">
        <Example code="shadow={true}">
          <Card shadow>{content}</Card>
        </Example>
      </Story>
    </>
  ),
  Selectable: () => (
    <>
      <Story title="Default">
        <Card isSelectable>{content}</Card>
      </Story>
      <Story title="Selected">
        <Card isSelectable isSelected>
          {content}
        </Card>
      </Story>
    </>
  ),
} satisfies StorySet;
