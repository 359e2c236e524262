import { CircleWithCount } from '@/ui/kit/CircleWithCount';
import { Inline } from '@/ui/kit/Inline';
import { theme } from '@/ui/theme';
import { groupAppliancesBySafety, SAFETY_COLORS } from '../summary/appliances';

/** How many of a certificate's appliances are safe, and how many aren't. */
export const ApplianceTally = ({ report }: { report?: any }) => (
  <Inline align="center" spaceBetween={2}>
    {groupAppliancesBySafety(report).map(({ group, count, name }) => (
      <CircleWithCount
        key={group}
        role="img"
        aria-label={name}
        align="center"
        textValue={count}
        backgroundColor={theme.tokens.colors.message[SAFETY_COLORS[group]]}
      />
    ))}
  </Inline>
);
