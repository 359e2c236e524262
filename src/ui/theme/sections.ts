/*
 * Sets out how each component looks by naming token keys, with few raw values, so that a colour or
 * size is changed in the tokens. The helpers above the table build its entries and let the
 * compiler refuse a key that the tokens lack. `createTheme` merges overrides into a copy of this
 * table, and the table's own type decides what may be overridden. Text entries are specs, which
 * `createTypographyStyle` turns into styles.
 */
import type {
  BackgroundColorKey,
  BorderRadiusKey,
  MessageColorKey,
  SpaceKey,
  TagColorKey,
} from './tokens';
import type { FontSizeKey, FontWeightKey, LineHeightKey, TypographySpec } from './typography';

/**
 * Size and line height are keys of two separate scales, not pixels: `type('body', 'semiBold', 1,
 * 2)` means size 14 on a line of 24. `more` is spread last, so it wins over the other arguments. A
 * line height left out stays undefined, and the style then sets none.
 */
const type = (
  fontFamily: 'display' | 'body',
  fontWeight: FontWeightKey,
  fontSize: FontSizeKey,
  lineHeight?: LineHeightKey,
  more?: TypographySpec,
): TypographySpec => ({ fontFamily, fontWeight, fontSize, lineHeight, ...more });

/**
 * Returns the key itself, not its size: `space(4)` is 4, which the tokens list as 16. Its use is
 * in the types: a bare 4 in the table would widen to `number`, while this keeps it to the known
 * keys and still lets an override choose another of them.
 */
const space = (key: SpaceKey) => key;
const radius = (key: BorderRadiusKey) => key;
/**
 * Checks against the background colours, where a name may differ from its namesake among the
 * texts.
 */
const fill = (key: BackgroundColorKey) => key;

/**
 * The two keys belong to different tables: `action` is `blue.base` as a background but `blue.dark`
 * as a text. Without a background, as in `secondary`, the property is there but undefined.
 */
const cta = (backgroundColor: BackgroundColorKey | undefined, textColor: MessageColorKey) => ({
  backgroundColor,
  textColor,
});
/**
 * One key is enough, as each tag colour is a pair of text and background.
 */
const notice = (color: TagColorKey) => ({ color });

/** The look of each kit component, by token keys. */
export const sections = {
  actionCard: { padding: space(4), backgroundColor: fill('white') },
  actionModal: {
    container: {
      padding: space(4),
      backgroundColor: fill('white'),
      borderTopRadius: radius('extra'),
    },
    action: { paddingBottom: space(2) },
    handleContainer: { paddingTop: space('px'), paddingBottom: space(3) },
  },
  formModal: {
    optionsContainer: { padding: space(4), backgroundColor: fill('light') },
    headerContainer: {
      padding: space(4),
      backgroundColor: fill('white'),
      borderTopRadius: radius('extra'),
    },
    applyButtonSection: { height: 90, backgroundColor: 'white' },
    applyButtonContainer: {
      position: 'absolute' as const,
      width: '100%' as const,
      bottom: 0,
      padding: space(4),
    },
  },
  text: { p: type('body', 'normal', 2, 2), strong: { fontWeight: 'bold' } as TypographySpec },
  choiceDropdown: { dropdown: { backgroundColor: fill('white'), paddingHorizonal: space(4) } },
  heading: {
    heading1: type('display', 'normal', 5, 5),
    heading2: type('display', 'normal', 4, 4),
    heading3: type('body', 'semiBold', 3, 3),
  },
  card: { borderRadius: radius('medium'), padding: space(4) },
  avatar: { borderRadius: radius('circular') },
  actionList: {
    cover: { text: type('body', 'semiBold', 2, 2), textSmall: type('body', 'semiBold', 1, 1) },
    overflow: {
      text: type('body', 'semiBold', 3, 3),
      borderRadius: radius('medium'),
      padding: space(4),
    },
  },
  cta: {
    base: {
      borderRadius: radius('medium'),
      paddingHorizontal: space(6),
      paddingVertical: space(3),
      paddingHorizontalSmall: space(4),
      paddingVerticalSmall: space(2),
      text: type('body', 'semiBold', 3, 3),
    },
    variant: {
      primary: cta('action', 'white'),
      secondary: cta(undefined, 'action'),
      tertiary: cta('grey', 'action'),
      destructive: cta('white', 'error'),
      purple: cta('purple', 'white'),
      green: cta('success', 'white'),
      white: cta('white', 'action'),
      whiteWithPurple: cta('white', 'darkPurple'),
      lightWithPurple: cta('lightest', 'purple'),
    },
  },
  input: {
    padding: space(4),
    backgroundColor: fill('white'),
    requiredText: type('body', 'normal', 1, 0, { color: 'error' }),
    valueText: type('body', 'normal', 2, 2, { color: 'black' }),
  },
  textLink: {
    base: { text: type('body', 'semiBold', 2, 2) },
    variant: { primary: { textColor: 'action' as MessageColorKey } },
  },
  tag: {
    borderRadius: radius('small'),
    paddingHorizontal: space(2),
    text: type('body', 'semiBold', 1, 2, { textTransform: 'uppercase' }),
  },
  summaryItem: {
    labelText: type('body', 'normal', 0, undefined, { textTransform: 'uppercase', color: 'dark' }),
  },
  menuList: {
    borderRadius: radius('medium'),
    padding: space(4),
    valueText: type('body', 'semiBold', 1, 1, { textTransform: 'uppercase', color: 'dark' }),
  },
  checkbox: { backgroundColor: 'white' },
  micro: type('body', 'bold', 1, 2, { textTransform: 'uppercase' }),
  notification: {
    base: {
      text: type('body', 'normal', 2, 2),
      borderRadius: radius('medium'),
      padding: space(3),
    },
    variant: {
      neutral: notice('white'),
      info: notice('teal'),
      success: notice('green'),
      warning: notice('orange'),
      error: notice('red'),
    },
  },
};

/**
 * Taken from the table, so a new section can be overridden at once. The helpers' return types keep
 * the leaves open to other keys of the same kind.
 */
export type ThemeSections = typeof sections;
