import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { JobTag } from '@/jobs/job';
import { Tag } from '@/ui/connected';
import { Card, EditButton, getTagStyleKey, Inline, P, Stack, TagList } from '@/ui/kit';

type JobCardProps = {
  tags: JobTag[];
  contactName?: string;
  hideContactName?: boolean;
  onPress?: () => void;
  onEdit?: () => void;
  children?: ReactNode;
};

/** A job in short: its tags, its customer, and what the screen adds. */
export function JobCard({
  tags,
  contactName,
  hideContactName,
  onPress,
  onEdit,
  children,
}: JobCardProps) {
  return (
    <Card onPress={onPress} aria-label={contactName ? `Job at ${contactName}` : 'No customer name'}>
      <Stack spaceBetween={1}>
        <Inline spreadItems spaceBetween={2}>
          <View style={styles.tags}>
            <JobDescriptionTags tags={tags} />
          </View>
          {onEdit && <EditButton onEdit={onEdit} />}
        </Inline>
        {!hideContactName && (
          <P testID="job-card-contact-name">{contactName ?? 'No customer name'}</P>
        )}
        {children}
      </Stack>
    </Card>
  );
}

export function JobDescriptionTags({ tags }: { tags: JobTag[] }) {
  return (
    <TagList>
      {tags.map(({ name, label, style }) => (
        <Tag key={name} title={label} color={getTagStyleKey(style)} />
      ))}
    </TagList>
  );
}

const styles = StyleSheet.create({ tags: { flexShrink: 1 } });
