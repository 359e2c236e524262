import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { TrainTracksFlow, type Leave } from '@/core/tracks/TrainTracksFlow';
import { useTrackStep } from '@/core/tracks/useTrackStep';
import { Spinner } from '@/ui/kit/Spinner';
import { CarouselScreen } from './CarouselScreen';

const launch = [{ key: 'pj-launch-v1' }];

/** Tells partner engineers once that they can bring their own jobs, then opens the office. */
export function PJLaunchFlow() {
  return (
    <TrainTracksFlow trainTracks={launch}>
      <Launch />
    </TrainTracksFlow>
  );
}

function Launch() {
  const { isReady, currentTrack, start } = useTrackStep();
  useEffect(() => {
    if (isReady) start({ ifComplete: openOffice });
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isReady]);
  return currentTrack ? <CarouselScreen /> : <Spinner fill testID="pj-launch-flow-spinner" />;
}

const openOffice: Leave = ({ rawNavigation }) =>
  rawNavigation.dispatch(
    StackActions.popTo('Authenticated', { screen: 'Home', params: { screen: 'OfficeTab' } }),
  );
