/** Every colour value of the app, once. Screens use the theme's colours, which refer to these. */
export const palette = {
  black: '#000507',
  white: '#ffffff',
  /** Lies over what can't be used while its message shows. */
  veil: 'rgba(255, 255, 255, 0.2)',
  translucentWhite: 'rgba(255, 255, 255, 0.25)',
  translucentBlack: 'rgba(0, 0, 0, 0.7)',
  translucentOrange: 'rgba(236, 118, 0, 0.7)',
  sheetShadow: '#00000066',
  sheetHandle: '#c4c4c4',
  lockedRow: '#f0f4fc',
  avatar: { top: '#627397', bottom: '#9BABCE' },
  offer: { top: '#441BD9', bottom: '#250D7B' },
  translucentGrey: 'rgba(18, 18, 29, 0.1)',
  translucentDarkGrey: 'rgba(18, 18, 29, 0.3)',
  grey: ramp('#292B2E', '#696C75', '#A1A6B3', '#C3C9D7', '#DAE0ED', '#E8EDF9', '#EFF4FC'),
  yellow: ramp('#664D00', '#9F7905', '#DAA402', '#FAC010', '#FFD13E', '#FFE17B', '#FFEEBD'),
  orange: ramp('#613A09', '#A95800', '#CF6A00', '#EC7600', '#FF9021', '#FFB166', '#FFD6B3'),
  red: ramp('#820A02', '#B21308', '#DD2417', '#FF4133', '#FF6458', '#FF928A', '#FFC4C0'),
  green: ramp('#004D36', '#03754E', '#089660', '#0DBB7C', '#31D49D', '#6BE5BE', '#B1F0DD'),
  teal: ramp('#194347', '#1D4B54', '#275B64', '#3D7F8C', '#60AEBB', '#86CED8', '#AAE0E6'),
  blue: ramp('#00246B', '#0439A3', '#0B4ED5', '#1E67FC', '#478EFF', '#80B7FF', '#BFDBFA'),
  purple: ramp('#1C0080', '#2704A7', '#3810C9', '#5028E2', '#724FF2', '#A087FB', '#D3C7FF'),
  lime: ramp('#384D00', '#5A8201', '#75AF0B', '#8CD021', '#A3E546', '#BFF27A', '#DBF7B7'),
};

/**
 * Names seven shades given from darkest to lightest. The order is all that tells them apart: each
 * is a string, so two that are swapped still compile. For blue, `#00246B` becomes `darkest`, the
 * fourth value `#1E67FC` becomes `base` and `#BFDBFA` becomes `lightest`. It has to stay a
 * function declaration, which is hoisted: `palette` calls it further up while the module loads,
 * and a `const` arrow would throw there.
 */
function ramp(
  darkest: string,
  darker: string,
  dark: string,
  base: string,
  light: string,
  lighter: string,
  lightest: string,
) {
  // The tokens read shades by these names, such as `grey.darker`.
  return { darkest, darker, dark, base, light, lighter, lightest };
}
