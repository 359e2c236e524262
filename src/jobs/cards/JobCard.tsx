/*
 * Stacks the tags, with an edit button beside them if `onEdit` is given, above the customer's name
 * and the screen's own content. It keeps no state: a press on the card and one on the button go to
 * separate callbacks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/kit/Card';
import { EditButton } from '@/ui/kit/EditButton';
import { Inline } from '@/ui/kit/Inline';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import type { JobTag } from '../job';
import { Tags } from './Tags';

type Props = {
  tags: JobTag[];
  contactName?: string;
  /**
   * Leaves out the whole line, "No customer name" included.
   */
  hideContactName?: boolean;
  onPress?(): void;
  onEdit?(): void;
  children?: ReactNode;
};

/** A job in short: its tags, its customer, and what the screen adds. */
export function JobCard({ tags, contactName, hideContactName, onPress, onEdit, children }: Props) {
  return (
    <Card onPress={onPress}>
      <Stack spaceBetween={1}>
        <Inline spreadItems spaceBetween={2}>
          <View style={styles.tags}>
            <Tags tags={tags} />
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

/**
 * Lets a long set of tags shrink, and so leave room for the edit button.
 */
const styles = StyleSheet.create({ tags: { flexShrink: 1 } });
