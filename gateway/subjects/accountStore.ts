export type Engineer = ReturnType<typeof createEngineer>;

type Mail = {
  to: string[];
  subject: string;
  text: string;
  /** The address behind the mail's button. */
  link?: string;
  sentAt: string;
};

export type FeedbackActivity = {
  id: string;
  key: string;
  requestFeedback: boolean;
  delay: boolean | null;
  completedAt: string | null;
  feedbackGiven: boolean | null;
};

const DAY = 24 * 60 * 60 * 1000;

/** Who can sign in, and everything of theirs that is not work. */
export function createAccountStore(now: Date) {
  const daysAgo = (days: number) => new Date(now.getTime() - days * DAY).toISOString();

  const sam = createEngineer({
    id: 'engineer-sam',
    fullName: 'Sam Hartley',
    companyName: 'Hartley Heating',
    emailAddress: 'sam@hartleyheating.example',
    createdAt: daysAgo(500),
  });
  Object.assign(sam, {
    bankAccountNumber: '10203040',
    bankAccountName: 'Hartley Heating',
    bankSortCode: '10-20-30',
    bankInstitutionName: 'Northern Trades Bank',
    companyLogoUrl: '{files}/logo.png',
    signatureUrl: '{files}/signature.png',
    taxEnabled: true,
    taxPercentage: 20,
    taxRegistrationNumber: 'GB 123 4567 89',
    consent: [
      acceptedConsent('consent-sam-terms', TERMS_ID, 'TradespersonAcceptedTerms', daysAgo(90)),
    ],
    feedback: {
      ...sam.feedback,
      activity: [
        {
          id: 'feedback-sam-invoice-sent',
          key: 'invoice-sent',
          requestFeedback: false,
          delay: false,
          completedAt: daysAgo(40),
          feedbackGiven: true,
        },
      ],
    },
  });
  sam.trainTracks.activity = [
    'terms-and-conditions-v1',
    'pj-only-onboarding-v1',
    'onboarding-totaljobs-v1',
    'pj-launch-v1',
  ].map((key) => ({ id: `track-sam-${key}`, key }));
  for (const skill of sam.skills.flatMap(({ skills }) => skills)) {
    if (['add_your_business_info', 'book_a_job'].includes(skill.name)) skill.value = true;
  }

  return {
    engineers: [
      sam,
      createEngineer({
        id: 'engineer-nina',
        fullName: 'Nina Okafor',
        companyName: 'Okafor Plumbing',
        emailAddress: 'nina@okaforplumbing.example',
        createdAt: daysAgo(0),
      }),
      createEngineer({
        id: 'staff-robin',
        fullName: 'Robin Ward',
        companyName: 'Zervio',
        emailAddress: 'robin@zervio.example',
        createdAt: daysAgo(900),
        isStaff: true,
      }),
    ],
    mails: [] as Mail[],
    sessions: {
      /** For each login link and each pair that was traded, the new pair that was used first. */
      heirs: new Map<string, string>(),
      /** By their first pair: a token of theirs was copied, or another device had used the link before. */
      endedLogins: new Set<string>(),
      accessLifetimeInSeconds: 60 * 60,
      /** A test raises one to end all tokens of that use. */
      generations: { login: 0, access: 0, refresh: 0 },
    },
    /** While enforced, who has not accepted them is refused everything else. */
    terms: { id: TERMS_ID, isEnforced: false },
  };
}

const TERMS_ID = 'terms-3';
export const MARKETING_ID = 'marketing-1';

export function acceptedConsent(
  id: string,
  consentId: string,
  consentModelClass: 'TradespersonAcceptedTerms' | 'TradespersonMarketingConsent',
  createdAt: string,
) {
  return { id, consentId, consentModelClass, createdAt };
}

/** A new account: nothing filled in, no step of the first run done. */
export function createEngineer({
  id,
  isStaff = false,
  ...profile
}: {
  id: string;
  fullName: string;
  companyName: string;
  emailAddress: string;
  createdAt: string;
  isStaff?: boolean;
}) {
  return {
    id,
    isStaff,
    ...profile,
    bankAccountNumber: null as string | null,
    bankAccountName: null as string | null,
    bankSortCode: null as string | null,
    bankInstitutionName: null as string | null,
    companyLogoUrl: null as string | null,
    signatureUrl: null as string | null,
    taxEnabled: null as boolean | null,
    taxPercentage: null as number | null,
    taxRegistrationNumber: null as string | null,
    maxJobsPerSlot: 2 as number | null,
    maxTravelTime: 30 as number | null,
    isQuickBooksConnected: false,
    consent: [] as ReturnType<typeof acceptedConsent>[],
    trainTracks: { id: `tracks-${id}`, activity: [] as { id: string; key: string }[] },
    feedback: {
      id: `feedback-${id}`,
      blocked: false,
      pausedList: [] as string[],
      activity: [] as FeedbackActivity[],
    },
    privateJobsInterest: {
      id: `private-jobs-interest-${id}`,
      optedInAt: null as string | null,
      onWaitListAt: null as string | null,
      numberOfDaysRemaining: 21,
    },
    notificationsSettings: [
      topic(id, 'callouts', 'New callouts', { email: true, push: true }),
      topic(id, 'autobook', 'Autobook bookings', { email: true, push: true }),
      topic(id, 'cancellations', 'Cancellations', { email: false, push: true }),
      topic(id, 'invoices', 'Invoice updates', { email: true }),
    ],
    suggestions: [
      suggestion(id, 'business-info', 'Add your logo to your invoices', 'companyLogo', 'blue', {
        url: 'zervio://settings',
      }),
      suggestion(id, 'new-version', 'Update the app to send quotes', 'quotes', 'orange', {
        maxAppVersion: '1.4.0',
      }),
      suggestion(id, 'feedback', 'How do you like the app?', 'smile', 'purple'),
      suggestion(id, 'help', 'Questions? Talk to us', 'help', 'teal', { isDismissable: false }),
    ],
    skills: SKILLS.map(({ section, names }) => ({
      section,
      skills: names.map((name) => ({ name, value: name === 'register_to_zervio' })),
    })),
  };
}

/** Sections and skills of the skills trainer, in the order in which the app shows them. */
const SKILLS = [
  {
    section: 'getting_started',
    names: ['register_to_zervio', 'explore_the_menu', 'add_your_business_info'],
  },
  {
    section: 'manage_your_bwc_work',
    names: ['book_a_job', 'submit_a_job_cost_approval_to_brightwell', 'submit_a_job_sheet'],
  },
  {
    section: 'work_smarter_with_autobook',
    names: ['view_availability_for_autobook', 'send_a_job_to_autobook'],
  },
  {
    section: 'become_zervio_pro',
    names: ['create_and_book_a_job', 'create_a_quote', 'create_an_invoice', 'create_a_certificate'],
  },
];

/** A channel that is left out does not exist for the topic. */
function topic(
  owner: string,
  key: string,
  displayName: string,
  { email, push }: { email?: boolean; push?: boolean },
) {
  return {
    id: `topic-${owner}-${key}`,
    topic: key,
    displayName,
    emailEnabled: email ?? null,
    pushEnabled: push ?? null,
  };
}

function suggestion(
  owner: string,
  name: string,
  text: string,
  icon: string,
  colour: string,
  { url = '', isDismissable = true, maxAppVersion = null as string | null } = {},
) {
  return {
    id: `suggestion-${owner}-${name}`,
    name,
    text,
    icon,
    colour,
    isDismissable,
    minAppVersion: '1.0.0',
    maxAppVersion,
    url,
  };
}
