import { theme, type MessageColorKey } from '@/ui/theme';
import { SkeletonBar, type SkeletonProps } from './SkeletonBar';

type GreekProps = SkeletonProps<MessageColorKey> & { size?: keyof typeof sizes };

/** Stands in for a line of text, or a caption, on cards that load. */
export function Greek({ size = 'normal', color = 'grey', ...bar }: GreekProps) {
  return <SkeletonBar {...bar} {...sizes[size]} fill={fills[color]} />;
}

const sizes = {
  normal: { height: 16, characterWidth: 8 },
  micro: { height: 14, characterWidth: 9.1 },
};

const { message } = theme.tokens.colors;
const fills = { ...message, grey: message.skeleton, light: message.lightOld };
