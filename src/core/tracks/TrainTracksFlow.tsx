import { StackActions } from '@react-navigation/native';
import { useMemo, useState, type ReactNode } from 'react';
import { useCompletedTrainTracks } from '@/api/generated/CompletedTrainTracks';
import type { CompletedTrainTracks } from '@/api/types';
import type { Navigation } from '../navigation/useNavigation';
import { createSafeContext } from '../react/context';
import { useAuth } from '../session/AuthProvider';
import type { TrainTrack } from './nextTrack';

/** Leads on when no track is left, from the screen that was shown last. */
export type Leave = (navigation: Navigation) => void;

/** Returns to the tabs where they are still there below. */
export const enterApp: Leave = ({ rawNavigation }) =>
  rawNavigation.dispatch(StackActions.popTo('Authenticated'));

type Flow = {
  /** It is known what there is to go through, and what the engineer has been through. */
  isReady: boolean;
  trainTracks: TrainTrack[];
  doneKeys: string[];
  currentTrack?: TrainTrack;
  setCurrentTrack(track?: TrainTrack): void;
  ifComplete: Leave;
  setIfComplete(leave: () => Leave): void;
};

const [TrainTracksFlowContext, useTrainTracksFlowContext] = createSafeContext<Flow>('TrainTracks');
export { useTrainTracksFlowContext };

type Props = {
  /** Absent until it is known which ones this engineer goes through. */
  trainTracks?: TrainTrack[];
  children: ReactNode;
};

/** Takes the engineer through a list of tracks; the screens below it do the steps. */
export function TrainTracksFlow({ trainTracks, children }: Props) {
  const { data, error } = useCompletedTrainTracks();
  // Staff who act as an engineer take no step in the engineer's name.
  const isStaff = Boolean(useAuth().user?.extraClaims.ipb);
  const [currentTrack, setCurrentTrack] = useState<TrainTrack>();
  const [ifComplete, setIfComplete] = useState<Leave>(() => enterApp);

  const flow = useMemo(
    () => ({
      // Nobody is kept out because a list can't be loaded: the next start asks again.
      isReady: isStaff || Boolean(error ?? (data && trainTracks)),
      trainTracks: (!isStaff && !error && trainTracks) || [],
      doneKeys: getKeys(data?.tradesperson?.trainTracks),
      currentTrack,
      setCurrentTrack,
      ifComplete,
      setIfComplete,
    }),
    [data, error, isStaff, trainTracks, currentTrack, ifComplete],
  );
  return <TrainTracksFlowContext value={flow}>{children}</TrainTracksFlowContext>;
}

type Recorded = NonNullable<CompletedTrainTracks['tradesperson']>['trainTracks'];

export const getKeys = (recorded?: Recorded) =>
  (recorded?.activity ?? []).flatMap((track) => track?.key ?? []);
