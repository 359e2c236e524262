import { StyleSheet } from 'react-native';
import { ask } from '@/device/ask';
import { Story, type StorySet } from '@/ui/catalogue';
import { theme } from '@/ui/theme';
import { AlertWidget } from './AlertWidget';

const { borderRadius, colors } = theme.tokens;
const style = StyleSheet.create({
  container: { width: '100%' },
  iconContainer: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.large,
    backgroundColor: colors.tagMessage.red,
  },
});

export default {
  Standard: () => (
    <>
      <Story title="Main text only">
        <AlertWidget text="Alert Widget main text" iconName="alert" style={style} />
      </Story>
      <Story title="Main text and sub text">
        <AlertWidget
          text="Alert Widget main text"
          subText="Alert Widget sub text"
          iconName="alert"
          style={style}
          onPress={() => ask('Alert Widget pressed')}
        />
      </Story>
    </>
  ),
} satisfies StorySet;
