import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { theme, type IconName, type MessageColorKey } from '@/ui/theme';
import { Card } from './Card';
import type { TextColorKey } from './colorStyles';
import { Heading3 } from './Heading';
import { Icon } from './Icon';
import { Inline } from './Inline';
import { P } from './P';
import { PressableOpacity } from './PressableOpacity';
import { Spinner } from './Spinner';

type AlertWidgetProps = {
  text: string;
  subText?: string;
  iconName: IconName;
  iconColor?: MessageColorKey;
  textColor?: MessageColorKey;
  subTextColor?: TextColorKey;
  hasArrow?: boolean;
  /** What a press leads to is still on its way. */
  isBusy?: boolean;
  onPress?: () => void;
  style?: { container?: StyleProp<ViewStyle>; iconContainer?: StyleProp<ViewStyle> };
  /** Of the pressable content. */
  testID?: string;
  /** Of the heading. */
  testIDText?: string;
};

/** A card that points to something to be looked at: an icon on a tile beside a line or two of text. */
export function AlertWidget({
  text,
  subText,
  iconName,
  iconColor = 'white',
  textColor = 'black',
  subTextColor = 'dark',
  hasArrow,
  isBusy,
  onPress,
  style,
  testID,
  testIDText,
}: AlertWidgetProps) {
  const content = (
    <Inline spreadItems align="center" spaceBetween={4}>
      <View style={[styles.tile, style?.iconContainer]}>
        <Icon name={iconName} color={iconColor} />
      </View>
      <View style={styles.texts}>
        <Heading3 color={textColor} testID={testIDText}>
          {text}
        </Heading3>
        {subText !== undefined && <P color={subTextColor}>{subText}</P>}
      </View>
      {isBusy ? (
        <Spinner />
      ) : (
        hasArrow && <Icon name="arrowRight" color="mid" width={18} height={18} />
      )}
    </Inline>
  );
  return (
    <Card style={style?.container}>
      {onPress ? (
        <PressableOpacity testID={testID} onPress={onPress}>
          {content}
        </PressableOpacity>
      ) : (
        content
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.tokens.borderRadius.large,
  },
  texts: { flex: 1, alignItems: 'flex-start', justifyContent: 'center' },
});
