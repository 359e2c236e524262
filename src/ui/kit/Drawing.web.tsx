import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import type * as phone from './Drawing';

// A browser draws vectors itself: the phones' library would add 9 kB before the first screen.
export const Drawing: typeof phone.Drawing = ({ style, testID, accessibilityLabel, ...svg }) => (
  <svg
    {...(svg as React.SVGProps<SVGSVGElement>)}
    fill="none"
    // As on a phone, a long text beside it doesn't squeeze it.
    style={{ flexShrink: 0, ...(StyleSheet.flatten(style) as CSSProperties) }}
    data-testid={testID}
    aria-label={accessibilityLabel}
    aria-hidden={!accessibilityLabel}
  />
);

export const Circle = 'circle' as unknown as typeof phone.Circle;
export const ClipPath = 'clipPath' as unknown as typeof phone.ClipPath;
export const Defs = 'defs' as unknown as typeof phone.Defs;
export const G = 'g' as unknown as typeof phone.G;
export const Path = 'path' as unknown as typeof phone.Path;
export const Rect = 'rect' as unknown as typeof phone.Rect;
