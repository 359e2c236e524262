import { CommonActions } from '@react-navigation/native';
import { RecordTrainTracksActivityDocument } from '@/api/generated/RecordTrainTracksActivity';
import { errorReporter } from '@/device/errorReporter';
import { createErrorClass } from '@/device/errors';
import type { FlowRoutes } from '../navigation/routes';
import { useNavigation } from '../navigation/useNavigation';
import { trackEvent } from '../services/analytics';
import { saysYes } from '../writes/saysYes';
import { useAsyncAction } from '../writes/useAsyncAction';
import { useWrite } from '../writes/useWrite';
import { nextTrack } from './nextTrack';
import { getKeys, useTrainTracksFlowContext, type Leave } from './TrainTracksFlow';

const TrainTracksError = createErrorClass('TrainTracksError');

/** What a track's screen can do: each way of ending a step opens the next one, or leaves the flow. */
export function useTrackStep() {
  const flow = useTrainTracksFlowContext();
  const { isReady, trainTracks, doneKeys, currentTrack } = flow;
  const navigation = useNavigation();

  /** Alone in the entry stack: nobody goes back from a first step to the login screen. */
  const open = (screen: keyof FlowRoutes) =>
    navigation.rawNavigation.dispatch(
      CommonActions.reset({ routes: [{ name: 'OnboardingFlow', params: { screen } }] }),
    );

  function openNext(done: string[], leave = flow.ifComplete) {
    const track = nextTrack(trainTracks, done);
    if (!track) return leave(navigation);
    flow.setCurrentTrack(track);
    trackEvent(track.key, { action: 'Started' });
    if (track.screen) open(track.screen);
  }

  const [record] = useWrite(RecordTrainTracksActivityDocument, {
    onDone: ({ recordTrainTracksActivity: answer }, { keys }) =>
      openNext([...doneKeys, ...getKeys(answer?.trainTracks), ...[keys].flat()]),
    onFailed: bailOut,
  });

  const [finish, busy] = useAsyncAction(async (action: 'Complete' | 'Skip') => {
    if (currentTrack) {
      trackEvent(currentTrack.key, { action });
      await record({ keys: [currentTrack.key] });
    } else if (isReady) openNext(doneKeys);
    // Nobody is held up by a list that is still loading.
    else flow.ifComplete(navigation);
  });

  /** Goes on into the app without recording anything, so that the track comes again. */
  function bailOut() {
    const extra = { trainTracks, completedTracks: JSON.stringify(doneKeys) };
    errorReporter.captureException(new TrainTracksError('Bailing out', { extra }));
    flow.ifComplete(navigation);
  }

  return {
    isReady,
    currentTrack,
    start({ ifComplete }: { ifComplete: Leave }) {
      flow.setIfComplete(() => ifComplete);
      openNext(doneKeys, ifComplete);
    },
    complete: () => finish('Complete'),
    skip: () => finish('Skip'),
    busy,
  };
}

export const askToSkip = (message = '') =>
  saysYes({ title: 'Skip for now?', message, no: 'Cancel', yes: 'OK' });
