/*
 * Checks that specs taken from the real theme resolve to the right styles, and that overrides
 * reach a single leaf without touching the shared defaults.
 */
import { expect, test } from 'vitest';
import { createTheme, createTypographyStyle, theme } from '.';

const { tokens } = theme;

// The heading's spacing comes from its size: -0.02 times 36 is -0.72.
test.each([
  [
    'a heading with its letters closer together',
    theme.heading.heading1,
    { fontFamily: 'WorkSans-SemiBold', fontSize: 36, lineHeight: 45, letterSpacing: -0.72 },
  ],
  [
    'the heavier body face only for bold',
    theme.micro,
    { fontFamily: 'IBMPlexSans-Medium', fontWeight: '700', textTransform: 'uppercase' },
  ],
  [
    'a size from key 0, and no line height of its own',
    theme.summaryItem.labelText,
    { fontFamily: 'IBMPlexSans', fontSize: 12, lineHeight: undefined, color: '#696C75' },
  ],
  [
    'only what the spec names',
    theme.text.strong,
    { fontFamily: undefined, fontSize: undefined, fontWeight: '700', lineHeight: undefined },
  ],
])('gives %s', (_, spec, style) => {
  // Compares only the properties listed, so a row must name a property as undefined to prove that
  // it stays unset.
  expect(createTypographyStyle(tokens, spec)).toMatchObject(style);
});

// The last check builds a second theme after the override, so it would fail if merging wrote into
// the shared sections.
test('an override replaces one leaf and leaves the defaults alone', () => {
  const quieter = createTheme(tokens, { cta: { variant: { primary: { textColor: 'light' } } } });
  expect(quieter.cta.variant.primary).toEqual({ backgroundColor: 'action', textColor: 'light' });
  expect(quieter.cta.base).toEqual(theme.cta.base);
  expect(createTheme(tokens).cta.variant.primary.textColor).toBe('white');
});
