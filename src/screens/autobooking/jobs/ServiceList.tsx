import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { CenteredScreenView } from '@/ui/frame/CenteredMessage';
import { RetryStrip } from '@/ui/frame/RetryStrip';
import { ScreenList } from '@/ui/frame/screenScroll';
import { NoJobsToDisplayIcon } from '@/ui/kit/NoJobsToDisplayIcon';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { AppointmentDetails, type AppointmentDetailsProps } from './AppointmentDetails';
import type { Service } from './services';
import type { Services } from './useServices';

export const FAILURE = 'Failed to load your unbooked jobs';

type Props = Pick<AppointmentDetailsProps, 'onSelect' | 'useNewJobCard'> & {
  query: Services;
  isSelected(service: Service): boolean;
  isDisabled?(service: Service): boolean;
  /** What the list is for. */
  intro: ReactElement;
};

/** Jobs to choose from, each with its tick box. */
export const ServiceList = ({ query, isSelected, isDisabled, intro, ...row }: Props) => (
  <ScreenList
    data={query.data}
    keyExtractor={({ id }) => id}
    renderItem={({ item }) => (
      <View style={styles.row}>
        <AppointmentDetails
          {...row}
          appointment={item}
          selected={isSelected(item)}
          selectDisabled={isDisabled?.(item)}
        />
      </View>
    )}
    ListHeaderComponent={
      <>
        {query.refreshError && (
          <RetryStrip message={FAILURE} error={query.refreshError} retry={query.refetch} />
        )}
        {query.data?.length !== 0 && intro}
      </>
    }
    ListEmptyComponent={
      <CenteredScreenView>
        <View style={styles.picture}>
          <NoJobsToDisplayIcon />
        </View>
        <P>There are no jobs to display</P>
      </CenteredScreenView>
    }
    initialNumToRender={6}
    windowSize={7}
  />
);

const { space } = theme.tokens;
const styles = StyleSheet.create({
  row: { marginVertical: space[1], marginRight: space[4] },
  picture: { marginBottom: space[8] },
});
