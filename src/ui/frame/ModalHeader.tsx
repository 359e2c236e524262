import { useState, type ReactNode } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useIsImpersonated } from '@/core/services/userContext';
import { theme, type BackgroundColorKey, type MessageColorKey } from '@/ui/theme';
import { Heading3 } from '../kit/Heading';
import { Icon } from '../kit/Icon';
import { P } from '../kit/P';
import { Spinner } from '../kit/Spinner';
import { Touchable } from '../kit/Touchable';
import { HeaderBar } from './HeaderBar';
import { HEADER_TEXT_GROWTH, type HeaderButtonSpec } from './HeaderButton';

export type ModalHeaderProps = {
  title?: string;
  /** Leads away without saving. */
  close?: HeaderButtonSpec;
  /** The modal's main action, such as "Save". */
  action?: HeaderButtonSpec;
  /** Shows "Today" beside the way out. */
  onToday?(): void;
  /** While today is what the screen shows. */
  isTodayDisabled?: boolean;
  /** Opened by an info button in the bar; gets what closes it again. */
  panel?(close: () => void): ReactNode;
  background?: BackgroundColorKey;
};

const darkGrounds: BackgroundColorKey[] = ['blue', 'darkPurple'];

/** The bar at the top of a modal screen. */
export function ModalHeader({
  title,
  close,
  action,
  onToday,
  isTodayDisabled = false,
  panel,
  background = 'white',
}: ModalHeaderProps) {
  const [isPanelOpen, setPanelOpen] = useState(false);
  const isDark = darkGrounds.includes(background);
  const color = isDark ? 'white' : 'action';
  const togglePanel = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setPanelOpen((isOpen) => !isOpen);
  };
  return (
    <SafeAreaView
      edges={['top']}
      role="banner"
      style={[
        styles.header,
        { backgroundColor: colors.background[background] },
        useIsImpersonated() && styles.impersonated,
      ]}
    >
      <HeaderBar
        height={56}
        title={
          <Heading3
            bold
            aria-level={1}
            align="center"
            color={isDark ? 'white' : 'black'}
            // Between four buttons a narrow phone has no room for "September 2026" on one line.
            numberOfLines={2}
            style={styles.title}
          >
            {title}
          </Heading3>
        }
        left={
          <>
            {close && <ModalButton {...close} color={color} testID="modal-left-button" />}
            {onToday && (
              <ModalButton
                title="Today"
                onPress={isTodayDisabled ? undefined : onToday}
                color={isTodayDisabled ? 'disabled' : color}
              />
            )}
          </>
        }
        right={
          <>
            {panel && (
              <ModalButton
                icon="info"
                accessibilityLabel="Info"
                testID="modal-right-button"
                onPress={togglePanel}
                color={color}
              />
            )}
            {action && (
              <ModalButton
                {...action}
                color={action.onPress ? color : 'dark'}
                testID="modal-right-button"
              />
            )}
          </>
        }
      />
      {isPanelOpen && panel?.(togglePanel)}
    </SafeAreaView>
  );
}

type ButtonProps = HeaderButtonSpec & { color: MessageColorKey };

/** While busy its text stays, with a spinner beside it. */
function ModalButton({ title, icon, isBusy, show = true, color, ...button }: ButtonProps) {
  if (!show) return null;
  return (
    <Touchable
      noSlop
      aria-label={button.accessibilityLabel ?? title}
      aria-busy={isBusy}
      disabled={!button.onPress}
      onPress={button.onPress}
      testID={button.testID}
    >
      <View style={styles.button}>
        {icon && !isBusy ? (
          <Icon name={icon} color={color} />
        ) : (
          <P color={color} maxFontSizeMultiplier={HEADER_TEXT_GROWTH}>
            {title}
          </P>
        )}
        {isBusy && <Spinner color="blue" />}
      </View>
    </Touchable>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  header: { zIndex: 1 },
  impersonated: { backgroundColor: colors.background.mid },
  title: { flexShrink: 1 },
  button: {
    minWidth: 44,
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[1],
    paddingHorizontal: space[3],
  },
});
