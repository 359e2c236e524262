/*
 * Puts a header with a cross, a scrolling body and, on request, an Apply button into a bottom
 * sheet. The parent owns the visibility: the props for it pass straight to `Sheet`, and the cross
 * calls the same `onDismiss`. Apply only calls its handler, so the parent also has to close the
 * sheet if it should go. Header and button lie outside the scroll view and don't move with the
 * options.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from '@/ui/theme';
import { palette } from '@/ui/theme/palette';
import { CTAButton } from './CTAButton';
import { Heading3 } from './Heading';
import { Icon } from './Icon';
import { Sheet, SheetEnd, type SheetProps } from './Sheet';
import { Spinner } from './Spinner';
import { Stack } from './Stack';
import { Touchable } from './Touchable';

type FormModalProps = Pick<
  SheetProps,
  'isVisible' | 'onDismiss' | 'onModalHide' | 'dismissOnPress'
> & {
  /**
   * Also the sheet's `label`. Without it the title's place stays, empty, and keeps the cross at
   * the right.
   */
  header?: string;
  children?: ReactNode;
  /**
   * Like `spaceBetween`, on unless turned off, and meant for the stack round the children.
   */
  dividers?: boolean;
  spaceBetween?: boolean;
  /** Turns a spinner in place of the children. */
  isBusy?: boolean;
  /** With `onApplyButtonPressed`, an "Apply" button stays at the bottom edge. */
  hasApplyButton?: boolean;
  onApplyButtonPressed?: () => void;
  /**
   * False stops the scrolling, but the content stays in the same scroll view.
   */
  isScrollable?: boolean;
  headerIconStyle?: StyleProp<ViewStyle>;
  optionsContainerStyle?: StyleProp<ViewStyle>;
};

/** A bottom sheet for choosing among options or editing a few values. */
export function FormModal({
  header,
  children,
  dividers = true,
  spaceBetween = true,
  isBusy,
  hasApplyButton,
  onApplyButtonPressed,
  isScrollable = true,
  headerIconStyle,
  optionsContainerStyle,
  ...sheet
}: FormModalProps) {
  // Goes to the sheet as its `handle`, apart from the body, so the cross is there while `isBusy`
  // too.
  const title = (
    <View style={styles.header}>
      <View style={styles.title}>{header && <Heading3>{header}</Heading3>}</View>
      <Touchable
        testID="modal-cross"
        aria-label="Close"
        onPress={sheet.onDismiss}
        style={[styles.cross, headerIconStyle]}
      >
        <Icon name="crossCircle" width={25} height={25} color="dark" />
      </Touchable>
    </View>
  );

  // While busy the children are unmounted, so state kept inside them starts afresh afterwards.
  // `SheetEnd` closes the scrolled content in both cases.
  return (
    <Sheet {...sheet} label={header} handle={title} style={styles.sheet}>
      <ScrollView scrollEnabled={isScrollable} style={styles.scroll}>
        <View style={[styles.options, optionsContainerStyle]}>
          {isBusy ? (
            <View style={styles.busy}>
              <Spinner />
            </View>
          ) : (
            <Stack
              dividers={dividers}
              spaceBetween={spaceBetween ? 3 : undefined}
              spaceAfterDivider={4}
            >
              {children}
            </Stack>
          )}
          <SheetEnd />
        </View>
      </ScrollView>
      {hasApplyButton && onApplyButtonPressed && (
        <View style={styles.applySection}>
          <View style={styles.apply}>
            <CTAButton onPress={onApplyButtonPressed}>Apply</CTAButton>
          </View>
        </View>
      )}
    </Sheet>
  );
}

/**
 * The header and options groups hold keys, which the tokens below turn into values. The two groups
 * for the Apply button are spread as styles instead; the container's `padding` is a key as well,
 * so its looked-up value has to come after the spread.
 */
const { headerContainer, optionsContainer, applyButtonSection, applyButtonContainer } =
  theme.formModal;
const { space, colors, borderRadius } = theme.tokens;
/**
 * Shared by the sheet and its header: the header has a fill of its own, and with square corners it
 * would cover the sheet's round ones.
 */
const topCorners = {
  borderTopLeftRadius: borderRadius[headerContainer.borderTopRadius],
  borderTopRightRadius: borderRadius[headerContainer.borderTopRadius],
};
/**
 * The same fill for the sheet and the options, so that no seam shows between them.
 */
const optionsFill = colors.background[optionsContainer.backgroundColor];

/**
 * `scroll` doesn't grow, so a short form makes a low sheet. The shadow of the Apply section has a
 * height of -2, which casts it upwards, over the options.
 */
const styles = StyleSheet.create({
  sheet: { ...topCorners, backgroundColor: optionsFill },
  header: {
    ...topCorners,
    flexDirection: 'row',
    alignItems: 'center',
    padding: space[headerContainer.padding],
    backgroundColor: colors.background[headerContainer.backgroundColor],
  },
  title: { flex: 1 },
  cross: { paddingVertical: 5 },
  scroll: { flexGrow: 0 },
  options: {
    width: '100%',
    padding: space[optionsContainer.padding],
    backgroundColor: optionsFill,
  },
  busy: { marginVertical: space[10] },
  applySection: {
    ...applyButtonSection,
    shadowColor: palette.sheetShadow,
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 0.66,
  },
  apply: {
    ...applyButtonContainer,
    padding: space[applyButtonContainer.padding],
    marginBottom: space[applyButtonContainer.padding],
  },
});
