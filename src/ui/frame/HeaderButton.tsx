import { StyleSheet, View } from 'react-native';
import { theme, type IconName, type MessageColorKey } from '@/ui/theme';
import { Icon } from '../kit/Icon';
import { P } from '../kit/P';
import { PressableOpacity } from '../kit/PressableOpacity';
import { Spinner } from '../kit/Spinner';

/** One button of a screen's header: a text, an icon or both. */
export type HeaderButtonSpec = {
  title?: string;
  icon?: IconName;
  iconWidth?: number;
  iconHeight?: number;
  iconColor?: MessageColorKey;
  onPress?(): void;
  accessibilityLabel?: string;
  testID?: string;
  isBusy?: boolean;
  show?: boolean;
};

/** The bar has one row, and its title needs some of it. */
export const HEADER_TEXT_GROWTH = 1.2;

export function HeaderButton({
  title,
  icon,
  iconWidth,
  iconHeight,
  iconColor = 'action',
  onPress,
  accessibilityLabel = title ?? icon,
  testID = '',
  isBusy = false,
  show = true,
}: HeaderButtonSpec) {
  if (!show) return null;
  return (
    <PressableOpacity
      aria-label={accessibilityLabel}
      aria-busy={isBusy}
      testID={`header-button-${testID}`}
      disabled={isBusy}
      onPress={onPress}
      style={styles.button}
    >
      {isBusy ? (
        <Spinner color={iconColor} />
      ) : (
        <View style={styles.content}>
          {icon && <Icon name={icon} width={iconWidth} height={iconHeight} color={iconColor} />}
          {title !== undefined && (
            <P color="action" maxFontSizeMultiplier={HEADER_TEXT_GROWTH}>
              {title}
            </P>
          )}
        </View>
      )}
    </PressableOpacity>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 48, padding: space[3], justifyContent: 'center' },
  content: { flexDirection: 'row', alignItems: 'center', gap: space[1] },
});
