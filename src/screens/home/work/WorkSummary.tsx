import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import { usePartners } from '@/core/partners/partners';
import { useCanDoPrivateJobs } from '@/core/session/AuthProvider';
import { AutobookNoResponseBanner } from '@/jobs/inbox/AutobookNoResponseBanner';
import { UnbookedCalloutsBanner } from '@/jobs/inbox/UnbookedCalloutsBanner';
import { Heading2 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { DaySummary, PeriodSummary } from './DaySummary';

/** How the engineer's work is going, and what of it waits. */
export function WorkSummary({ today }: { today: Date }) {
  const [section, setSection] = useState<Section>('Today');
  const { partners, isPrivateAllowed, canDoBWCJobs } = usePartners('cache-and-network');
  const hasNoResponse = useFlag('autobookNoResponseViews');
  // Until the partners are known, the session's word keeps the page from jumping.
  const canDoPrivateJobs = useCanDoPrivateJobs();
  const shown = { today, showsSent: partners ? isPrivateAllowed : canDoPrivateJobs };

  return (
    <Stack spaceBetween={3}>
      <Heading2>Your work</Heading2>
      <SectionSwitch selected={section} onSelect={setSection} />
      {section === 'Today' && <DaySummary {...shown} />}
      {section === 'This Week' && <PeriodSummary key="week" type="Week" {...shown} />}
      {section === 'This Month' && <PeriodSummary key="month" type="Month" {...shown} />}
      {canDoBWCJobs && <UnbookedCalloutsBanner />}
      {canDoBWCJobs && hasNoResponse && <AutobookNoResponseBanner />}
    </Stack>
  );
}

const sections = ['Today', 'This Week', 'This Month'] as const;
type Section = (typeof sections)[number];

type Props = { selected: Section; onSelect(section: Section): void };

/** Chooses the days that the work summary counts. */
const SectionSwitch = ({ selected, onSelect }: Props) => (
  <View role="radiogroup" aria-label="Period" style={styles.bar}>
    {sections.map((section) => {
      const isSelected = section === selected;
      return (
        <PressableOpacity
          key={section}
          role="radio"
          aria-checked={isSelected}
          onPress={() => onSelect(section)}
          style={[styles.button, isSelected && styles.selected]}
        >
          <P size={1} weight="600" align="center" color={isSelected ? 'action' : 'dark'}>
            {section}
          </P>
        </PressableOpacity>
      );
    })}
  </View>
);

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    padding: space[1],
    borderRadius: borderRadius.large,
    backgroundColor: colors.background.light,
  },
  button: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    // Runs along the bar's own corner.
    borderRadius: borderRadius.large - space[1],
  },
  selected: { backgroundColor: colors.background.white },
});
