import type { ComponentProps } from 'react';
import { theme } from '@/ui/theme';
import { P } from './P';

type PartnerTagProps = Pick<ComponentProps<typeof P>, 'color' | 'textTransform'> & {
  label: string;
  width?: number;
};

/** Whose job it is. Short names are equally wide, so that what follows them is aligned. */
export const PartnerTag = ({ label, width = 60, ...look }: PartnerTagProps) => (
  <P {...look} numberOfLines={1} style={{ minWidth: width, paddingRight: theme.tokens.space[2] }}>
    {label}
  </P>
);
