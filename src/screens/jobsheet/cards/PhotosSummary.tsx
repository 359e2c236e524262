import { StyleSheet } from 'react-native';
import { Thumbnail } from '@/report/uploads/Thumbnail';
import { counted } from '@/ui/counted';
import { ActionList } from '@/ui/kit/ActionList';
import { P } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { theme } from '@/ui/theme';
import { CardButton, JobSheetCard, LockIcon } from './JobSheetCard';
import type { SectionCardProps } from './SectionSummaryCard';

type Photo = { url: string };

export function PhotosSummary({ section, values, isLocked, open }: SectionCardProps) {
  const photos = (values?.photos ?? []) as Photo[];
  const openForm = () => open();
  return (
    <JobSheetCard
      testID={`${section.type}-summary`}
      title="Photos"
      action={
        isLocked ? (
          <LockIcon />
        ) : (
          photos.length > 0 && <CardButton title="EDIT" label="EDIT Photos" onPress={openForm} />
        )
      }
    >
      <P color="dark">{toCountText(photos.length)}</P>
      {photos.length > 0 && (
        <PressableOpacity
          aria-label="Photos"
          disabled={isLocked}
          onPress={openForm}
          style={styles.photos}
        >
          {photos.map(({ url }, at) => (
            <Thumbnail key={at} uri={url} />
          ))}
        </PressableOpacity>
      )}
      {!isLocked && (
        <ActionList
          actions={[{ label: 'Add photo', icon: 'camera', color: 'action', onPress: openForm }]}
        />
      )}
    </JobSheetCard>
  );
}

function toCountText(count: number) {
  if (count === 0) return 'No photos added';
  return `${counted(count, 'photo')} added`;
}

const styles = StyleSheet.create({
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.tokens.space[2] },
});
