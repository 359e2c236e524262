import { StyleSheet } from 'react-native';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { toWayBack, useIsUnsaved } from '../findUnsaved';
import type { SectionCardProps } from './SectionSummaryCard';

type Props = Pick<SectionCardProps, 'job' | 'section' | 'isLocked'> & { itemKey?: string };

/** Under the card that leads back to what isn't saved. */
export function UnsavedNote({ job, section, isLocked, itemKey }: Props) {
  const isUnsaved = useIsUnsaved(job.jobSheet, section, itemKey);
  if (!isUnsaved || isLocked) return null;
  return (
    <P role="alert" color="error" style={styles.note}>
      Not saved yet. {toWayBack(section, !itemKey)}.
    </P>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  note: { paddingHorizontal: space[3], paddingTop: space[2] },
});
