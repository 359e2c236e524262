import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { Card } from '@/ui/kit/Card';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading3 } from '@/ui/kit/Heading';
import { Inline } from '@/ui/kit/Inline';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';

type Activity = { id: string; key: string };

type Props<Item> = {
  title: string;
  activities: Item[];
  remove(ids: string[]): Promise<unknown>;
  /** What else there is to say of one. */
  renderState?(activity: Item): ReactNode;
};

/** What the gateway has recorded of the engineer, each to be deleted. */
export const ActivityList = <Item extends Activity>({
  title,
  activities,
  remove,
  renderState,
}: Props<Item>) =>
  activities.length > 0 && (
    <>
      <Heading3>{title}</Heading3>
      <Card>
        <Stack dividers spaceBetween={4}>
          {activities.map((activity) => (
            <Inline key={activity.id} spreadItems align="center" spaceBetween={2}>
              <View style={styles.key}>
                <P>{activity.key}</P>
                {renderState?.(activity)}
              </View>
              <DeleteButton onPress={() => remove([activity.id])}>Delete</DeleteButton>
            </Inline>
          ))}
        </Stack>
      </Card>
    </>
  );

function DeleteButton({ onPress, children }: { onPress(): Promise<unknown>; children: string }) {
  const [press, busy] = useAsyncAction(onPress);
  return (
    <CTAButton variant="secondary" width="inline" small busy={busy} onPress={press}>
      {children}
    </CTAButton>
  );
}

const styles = StyleSheet.create({ key: { flex: 1 } });
