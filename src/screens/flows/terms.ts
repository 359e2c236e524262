import type { AppConfiguration, Consent, TradespersonDetails } from '@/api/types';

/** What there is to agree to, and what the engineer has agreed to before. */
export function toTerms([{ configuration }, { tradesperson }]: [
  AppConfiguration,
  TradespersonDetails,
]) {
  const hasGiven = (consent: string) =>
    Boolean(tradesperson?.consent?.some((given) => given?.consentModelClass === consent));
  return {
    termsId: configuration?.TERMS_AND_CONDITIONS.id,
    termsUrl: configuration?.TERMS_AND_CONDITIONS.url ?? '',
    marketingId: configuration?.MARKETING.id,
    marketingText: configuration?.MARKETING.text ?? '',
    hasPreviouslyAcceptedTerms: hasGiven('TradespersonAcceptedTerms'),
    hasPreviouslyAcceptedMarketing: hasGiven('TradespersonMarketingConsent'),
  };
}

type Ids = Pick<ReturnType<typeof toTerms>, 'termsId' | 'marketingId'>;

/** What to send when the engineer presses "Next"; nothing while there are no terms. */
export function toConsent(
  { termsId, marketingId }: Ids,
  wantsMarketing: boolean,
  device: string | null,
): Consent[] {
  if (!termsId) return [];
  const terms: Consent = { id: termsId, type: 'TERMS', extraData: { device } };
  return wantsMarketing && marketingId ? [terms, { id: marketingId, type: 'MARKETING' }] : [terms];
}
