import type { Store } from '../store';
import { acceptedConsent, MARKETING_ID, type Engineer } from './accountStore';
import { signedIn, withFileAddresses, type Context, type Subject } from './context';
import { learn } from './skills';

const slot = (name: string, startTime: string, endTime: string) => ({
  name,
  startTime,
  endTime,
  queryStartTime: startTime,
  queryEndTime: endTime,
});

const createConfiguration = (me: Engineer, { store, url }: Context) => ({
  id: 'configuration',
  DAILY_SLOT_SHAPE: [
    slot('Morning', '08:00:00', '12:00:00'),
    slot('Afternoon', '12:00:00', '16:00:00'),
    slot('Evening', '16:00:00', '20:00:00'),
  ],
  SLOT_RATING: { recommendedThreshold: 0.7 },
  GQL_CONFIG: { pollInterval: 60_000 },
  TERMS_AND_CONDITIONS: { id: store.terms.id, url: url('/gateway/terms') },
  SAVE_TIME_AUTOBOOKING_JOB_THRESHOLD: 3,
  MARKETING: { id: MARKETING_ID, text: 'Send me news and offers by email' },
  INTEGRATIONS: { quickbooks: { connected: me.isQuickBooksConnected } },
});

export const hasAcceptedLatestTerms = ({ consent }: Engineer, { terms }: Store) =>
  consent.some(({ consentId }) => consentId === terms.id);

type ConsentInput = { id: string; type: 'TERMS' | 'MARKETING' };

function giveConsent(_: unknown, { consent }: { consent: ConsentInput[] }, context: Context) {
  const tradesperson = signedIn(context);
  for (const { id, type } of consent) {
    tradesperson.consent.push(
      acceptedConsent(
        `consent-${tradesperson.id}-${tradesperson.consent.length + 1}`,
        id,
        type === 'TERMS' ? 'TradespersonAcceptedTerms' : 'TradespersonMarketingConsent',
        context.now().toISOString(),
      ),
    );
  }
  return { tradesperson };
}

export default {
  Query: {
    tradesperson: (_, __, context) => signedIn(context),
    configuration: (_, __, context) => createConfiguration(signedIn(context), context),
    quickBooksAuthUrl: (_, __, { url, userId }) => ({
      authUrl: url(`/gateway/quickbooks/${userId}`),
    }),
  },
  Mutation: {
    setProfile(_, { updates }, context) {
      // Drive time and jobs per slot are no business info.
      if (Object.keys(updates).some((key) => !key.startsWith('max'))) {
        learn('add_your_business_info', context);
      }
      return { tradesperson: Object.assign(signedIn(context), updates) };
    },
    giveConsent,
    revokeQuickBooksAuth(_, __, context) {
      signedIn(context).isQuickBooksConnected = false;
    },
  },
  Tradesperson: {
    companyLogoUrl: ({ companyLogoUrl }: Engineer, _, context) =>
      withFileAddresses(companyLogoUrl, context),
    signatureUrl: ({ signatureUrl }: Engineer, _, context) =>
      withFileAddresses(signatureUrl, context),
    hasAcceptedLatestTerms: (me: Engineer, _, { store }) => hasAcceptedLatestTerms(me, store),
  },
} satisfies Subject;
