import { Image as Picture } from 'react-native';
import { theme, type ImageName } from '@/ui/theme';

const SIZE = 120;

/** One of the theme's illustrations. */
export function Image({ name }: { name: ImageName }) {
  const source = theme.images[name];
  return (
    source && (
      <Picture source={source} style={{ width: SIZE, height: SIZE }} testID={`${name}-image`} />
    )
  );
}
