import { CardContent, type CardContentProps } from './CardContent';
import { CardFrame, type CardFrameProps } from './CardFrame';

/** The card of a job, whether it stands for the visit or for its invoice. */
export const NewCard = (card: CardContentProps & CardFrameProps) => (
  <CardFrame {...card}>
    <CardContent {...card} />
  </CardFrame>
);
