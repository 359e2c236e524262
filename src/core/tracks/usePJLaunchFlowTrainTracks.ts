import { useCompletedTrainTracks } from '@/api/generated/CompletedTrainTracks';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useQueryEffect } from '@/api/queryResults';
import { useFlag } from '../flags/flags';
import { useNavigation } from '../navigation/useNavigation';
import { usePartners } from '../partners/partners';
import { useCanDoPrivateJobs } from '../session/AuthProvider';
import { getKeys } from './TrainTracksFlow';

const LAUNCH = new Date('2022-04-01');

/** Opens the tour of private jobs, once, for partner engineers who knew the app before it had them. */
export function usePJLaunchFlowTrainTracks() {
  const { replace, rawNavigation } = useNavigation();
  const canDoPrivateJobs = useCanDoPrivateJobs();
  const isWanted = useFlag('showPJWelcomeTour') && canDoPrivateJobs;
  const { partners, canDoBWCJobs } = usePartners();
  const profile = useTradespersonDetails().data?.tradesperson;
  const { data } = useCompletedTrainTracks({ skip: !isWanted });

  // Who joined when has to be known first, or newcomers would be sent on the tour.
  const isKnown = partners && profile;
  useQueryEffect({ data: isKnown ? data : undefined }, ({ tradesperson }) => {
    const isNewcomer = profile?.createdAt && new Date(profile.createdAt) > LAUNCH;
    const hasSeen = getKeys(tradesperson?.trainTracks).includes('pj-launch-v1');
    // Nobody is taken out of a form that lies over this screen.
    if (canDoBWCJobs && !isNewcomer && !hasSeen && rawNavigation.isFocused())
      replace('PJLaunchFlow');
  });
}
