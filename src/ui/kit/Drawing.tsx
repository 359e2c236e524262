import Svg, { type SvgProps } from 'react-native-svg';

export { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';

export type DrawingProps = Pick<
  SvgProps,
  | 'width'
  | 'height'
  | 'viewBox'
  | 'preserveAspectRatio'
  | 'style'
  | 'testID'
  | 'accessibilityLabel'
  | 'children'
>;

/** The surface of every vector drawing of the app. */
export function Drawing(props: DrawingProps) {
  return <Svg fill="none" {...props} />;
}
