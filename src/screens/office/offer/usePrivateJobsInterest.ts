import { useEffect } from 'react';
import { useGetPrivateJobsInterest } from '@/api/generated/GetPrivateJobsInterest';
import { PrivateJobsInterestOnWaitListDocument } from '@/api/generated/PrivateJobsInterestOnWaitList';
import { PrivateJobsInterestOptInDocument } from '@/api/generated/PrivateJobsInterestOptIn';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { trackEvent } from '@/core/services/analytics';
import { useAuth, useCanDoPrivateJobs } from '@/core/session/AuthProvider';
import { useWrite } from '@/core/writes/useWrite';
import { getOfferState } from './offer';

/** What analytics gets to know about each state: the text that was seen, and the one that was left. */
const told = {
  optIn: {
    seen: 'Private jobs join notification seen',
    copy: "Don't miss out!",
    title: "Don't miss out",
  },
  joinWaitList: {
    seen: 'Private jobs join waitlist notification seen',
    copy: 'Join the waitlist!',
    title: 'Join the waitlist!',
  },
  onWaitList: {
    seen: 'Private jobs you are on waitlist message seen',
    copy: 'You are currently on the waitlist',
    title: 'You are currently on the waitlist',
  },
  congratulations: {
    seen: 'Private jobs congratulations message seen',
    copy: 'Congratulations!',
    title: 'Congratulations!',
  },
};

/** The offer of private jobs to an engineer who so far only works for partners. */
export function usePrivateJobsInterest(screen: 'Office' | 'PJLearnMoreModal') {
  const { navigate } = useNavigation();
  const tradesperson_id = useAuth().user?.userId ?? '';
  const canDoPrivateJobs = useCanDoPrivateJobs();
  const isForEveryone = useFlag('allowRegisterPrivateJobsInterestForPrivateJobsUsers');
  const isOffered = useFlag('registerPrivateJobsEnabled') && (!canDoPrivateJobs || isForEveryone);

  const query = useGetPrivateJobsInterest({ skip: !isOffered });
  useRefetchOnFocus(query);
  const interest = query.data?.tradesperson?.privateJobsInterest;
  const state = isOffered ? getOfferState(interest) : 'doNotShow';
  const selected_screen_name = screen === 'Office' ? screen : `${screen}-${state}`;

  useEffect(() => {
    const isTold = screen === 'Office' || state === 'optIn' || state === 'joinWaitList';
    if (state === 'doNotShow' || !isTold) return;
    const { seen, copy } = told[state];
    const what = screen === 'Office' ? { copy } : {};
    trackEvent(seen, { selected_screen_name, ...what, tradesperson_id });
  }, [screen, state, selected_screen_name, tradesperson_id]);

  // It may have worked all the same: only the answer got lost.
  const onFailed = () => void query.refetch().catch(() => {});
  const [optIn, isOptingIn] = useWrite(PrivateJobsInterestOptInDocument, { onFailed });
  const [waitForIt, isQueuing] = useWrite(PrivateJobsInterestOnWaitListDocument, { onFailed });

  /** Resolves to whether the engineer has joined. */
  async function join(copy: string) {
    const [name, write] =
      state === 'optIn'
        ? (['Private jobs join', optIn] as const)
        : (['Private jobs join waitlist', waitForIt] as const);
    const properties = { selected_screen_name, copy, tradesperson_id };
    trackEvent(`${name} click`, properties);
    const hasJoined = (await write({})) !== undefined;
    if (hasJoined) trackEvent(`${name} completed`, properties);
    return hasJoined;
  }

  function learnMore() {
    const copy = state === 'doNotShow' ? '' : told[state].title;
    trackEvent('Private jobs learn more click', {
      selected_screen_name: 'Office',
      copy,
      tradesperson_id,
    });
    navigate('PJLearnMoreModal');
  }

  return {
    state,
    numberOfDaysRemaining: interest?.numberOfDaysRemaining,
    join,
    isJoining: isOptingIn || isQueuing,
    learnMore,
  };
}
