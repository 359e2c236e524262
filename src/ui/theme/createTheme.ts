/*
 * Joins the tokens, icons and images with the component sections, over which a caller may lay
 * overrides of its own. The overrides have the sections' shape with each level optional, and
 * `merge` walks down both together. Tokens, icons and images go in as they are and can't be
 * overridden this way.
 */
import { icons } from './icons';
import { images } from './images';
import { sections, type ThemeSections } from './sections';
import type { ThemeTokens } from './tokens';

export type ThemeOverrides = Overrides<ThemeSections>;

/**
 * Functions come first because they count as objects too, and mapping over one would lose its call
 * signature.
 */
type Overrides<Value> = Value extends (...args: never[]) => unknown
  ? Value
  : Value extends object
    ? { [Key in keyof Value]?: Overrides<Value[Key]> }
    : Value;

export function createTheme(tokens: ThemeTokens, overrides: ThemeOverrides = {}) {
  return { tokens, icons, images, ...merge(sections, overrides) };
}

export type Theme = ReturnType<typeof createTheme>;

/** The overrides over the base, leaf by leaf; neither is changed. */
function merge<Base extends object>(base: Base, overrides: object): Base {
  const merged = { ...base } as Record<string, unknown>;
  for (const [key, value] of Object.entries(overrides)) {
    const under = merged[key];
    // Goes deeper only where both sides are objects; otherwise the override wins whole, even when
    // it is an explicit `undefined`.
    merged[key] = isRecord(under) && isRecord(value) ? merge(under, value) : value;
  }
  return merged as Base;
}

function isRecord(value: unknown): value is object {
  return typeof value === 'object' && value !== null;
}

/** One value for each token: a text colour style for each colour, for example. */
export function mapThemeValues<Key extends string | number, Value, Result>(
  tokens: Record<Key, Value>,
  toResult: (value: Value) => Result,
) {
  const entries = Object.entries<Value>(tokens).map(([key, value]) => [key, toResult(value)]);
  return Object.fromEntries(entries) as Record<Key, Result>;
}
