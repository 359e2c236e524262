/*
 * Gives the palette's shades their roles and sets the scales for space, type, corners and shadow.
 * Colours are split into tables by use, and one name can mean different shades in two of them, so
 * a key has meaning only together with its table. The key types at the end are read off these
 * objects, so the values are the single place to edit. Sections and type specs refer to those
 * keys, and renaming one shows up there as a type error.
 */
import { palette } from './palette';

const { grey, yellow, orange, red, green, teal, blue, purple, lime } = palette;

/**
 * A numbered key is a quarter of its size: 6 gives 24 and 40 gives 160. The scale has gaps after
 * 16, and a key such as 17 doesn't compile.
 */
const space = {
  px: 1,
  1: 4,
  2: 8,
  3: 12,
  4: 16,
  5: 20,
  6: 24,
  7: 28,
  8: 32,
  9: 36,
  10: 40,
  11: 44,
  12: 48,
  13: 52,
  14: 56,
  15: 60,
  16: 64,
  22: 88,
  24: 96,
  40: 160,
};

/** Texts and icons. Outdoors, small letters fade in shades lighter than these. */
const message = {
  black: grey.darkest,
  dark: grey.darker,
  mid: grey.darker,
  blue: blue.darkest,
  light: grey.light,
  lightBlue: blue.base,
  lightOld: grey.lighter,
  white: palette.white,
  yellow: yellow.darker,
  action: blue.dark,
  error: red.dark,
  success: green.dark,
  skeleton: grey.light,
  warning: orange.base,
  disabled: grey.base,
  purple: purple.base,
  lightPurple: purple.lightest,
  darkPurple: purple.dark,
  orange: orange.base,
  darkOrange: orange.dark,
  grey: palette.translucentGrey,
  limeDark: lime.darker,
  amber: yellow.darker,
  lightest: grey.lightest,
  green: green.dark,
  darkestPurple: purple.darkest,
  lightestBlue: blue.lightest,
};

/**
 * `error` is a lighter red here than in the texts and backgrounds, which take `red.dark`.
 */
const border = {
  grey: grey.light,
  input: grey.darker,
  selected: blue.dark,
  error: red.base,
  warning: orange.base,
};

/**
 * `grey`, `splash` and `lighter` are one shade, `#E8EDF9`, so a change to `grey.lighter` in the
 * palette moves all three. `action` is a step lighter here than as a text: `#1E67FC` against
 * `#0B4ED5`.
 */
const background = {
  black: palette.black,
  light: grey.light,
  grey: grey.lighter,
  white: palette.white,
  action: blue.base,
  error: red.dark,
  splash: grey.lighter,
  blue: blue.dark,
  mid: grey.base,
  purple: purple.base,
  green: green.dark,
  success: green.dark,
  orange: orange.base,
  darkestPurple: purple.darkest,
  darkPurple: purple.dark,
  lighter: grey.lighter,
  lightest: grey.lightest,
  transparent: 'transparent',
};

/**
 * Text first, then what lies behind it; both are strings, so the compiler won't notice a swap.
 */
const pair = (text: string, fill: string) => ({ text, background: fill });

/** Labels on a coloured pill. */
const tag = {
  white: pair(palette.black, palette.white),
  red: pair(red.darkest, red.lightest),
  maroon: pair(red.dark, red.light),
  orange: pair(orange.darkest, orange.lightest),
  yellow: pair(yellow.darkest, yellow.lightest),
  lime: pair(lime.darkest, lime.lightest),
  green: pair(green.darkest, green.lightest),
  teal: pair(teal.darkest, teal.lightest),
  blue: pair(blue.darkest, blue.lightest),
  cobalt: pair(blue.dark, blue.light),
  purple: pair(purple.darkest, purple.lightest),
  grey: pair(grey.darkest, grey.lightest),
  steel: pair(grey.darker, 'none'),
};

/** Body texts look a colour name up here before `message`, but for amber and green; three more names differ. */
const tagMessage = {
  white: palette.white,
  red: red.base,
  maroon: red.dark,
  orange: orange.base,
  bronze: orange.dark,
  yellow: yellow.base,
  amber: yellow.dark,
  lime: lime.base,
  green: green.base,
  teal: teal.base,
  blue: blue.base,
  cobalt: blue.dark,
  navy: blue.darkest,
  cyan: blue.light,
  purple: purple.base,
  lightPurple: purple.lightest,
  darkPurple: purple.dark,
  grey: grey.base,
  steel: grey.darker,
};

/**
 * The two greys are one colour at opacities of 0.1 and 0.3, so what lies under an icon shows
 * through.
 */
const icon = {
  white: palette.white,
  grey: palette.translucentGrey,
  darkGrey: palette.translucentDarkGrey,
  red: red.dark,
  notificationBubble: red.dark,
  orange: orange.base,
};

/** iOS goes by the name inside the font's file, and finds the other weights of the family from there. */
const plexSans = process.env.EXPO_OS === 'ios' ? 'IBMPlexSans-Regular' : 'IBMPlexSans';

/**
 * `display` is one face for all weights, while `body` has a face for each; `createTypographyStyle`
 * tells them apart by type. Size and line height keys from 0 to 5 are steps of a scale, and the
 * larger ones name their own value, as 28 does. `as const` keeps the weights as literals such as
 * '700', which React Native's style type asks for in place of any string.
 */
const typography = {
  fontFamily: {
    display: 'WorkSans-SemiBold',
    body: {
      normal: plexSans,
      slightlyBold: plexSans,
      semiBold: plexSans,
      bold: 'IBMPlexSans-Medium',
    },
  },
  fontWeight: { normal: '400', slightlyBold: '500', semiBold: '600', bold: '700' },
  fontSize: { 0: 12, 1: 14, 2: 16, 3: 18, 4: 24, 5: 36, 28: 28 },
  lineHeight: { 0: 17, 1: 21, 2: 24, 3: 24, 4: 30, 5: 45, 19: 19, 28: 28, 34: 34 },
} as const;

/**
 * The shadow has two forms because React Native draws it from the `shadow` properties on iOS and
 * from `elevation` on Android. A radius of 100 makes a full circle of squares up to 200 wide.
 */
export const tokens = {
  space,
  colors: { message, border, background, tag, tagMessage, icon },
  borderRadius: { small: 3, medium: 6, large: 12, extra: 20, circular: 100 },
  elevation: {
    shadow: {
      shadowOffset: { width: 0, height: 2 },
      shadowOpacity: 0.12,
      shadowRadius: 2.6,
      elevation: 4,
    },
  },
  typography,
};

export type ThemeTokens = typeof tokens;
export type SpaceKey = keyof typeof space;
export type MessageColorKey = keyof typeof message;
export type BorderColorKey = keyof typeof border;
export type BackgroundColorKey = keyof typeof background;
export type TagColorKey = keyof typeof tag;
export type TagMessageColorKey = keyof typeof tagMessage;
export type BorderRadiusKey = keyof ThemeTokens['borderRadius'];
