/*
 * Builds one catalogue story for each font family of the theme, from the token tables themselves,
 * so that a new size, weight or family appears with no edit here.
 */
import { Story, type StorySet } from '@/ui/catalogue';
import { BaseText } from '@/ui/kit/BaseText';
import { createTypographyStyle, theme, type TypographySpec } from '@/ui/theme';

const { fontFamily, fontSize, fontWeight } = theme.tokens.typography;
/**
 * `Object.keys` is typed as plain strings, hence the cast. Size keys really are strings here, so
 * `size + weight` joins them, as in `2bold`, and doesn't add.
 */
const keysOf = <Table extends object>(table: Table) => Object.keys(table) as (keyof Table)[];

/** One line for each size and weight. */
const scaleOf = (family: NonNullable<TypographySpec['fontFamily']>) => () => (
  <Story>
    {keysOf(fontSize).flatMap((size) =>
      keysOf(fontWeight).map((weight) => (
        <BaseText
          key={size + weight}
          base={createTypographyStyle(theme.tokens, {
            fontFamily: family,
            fontWeight: weight,
            fontSize: size,
          })}
        >
          This is "{family}" font, size {size}, {weight}.
        </BaseText>
      )),
    )}
  </Story>
);

export default Object.fromEntries(
  keysOf(fontFamily).map((family) => [family, scaleOf(family)]),
) satisfies StorySet;
