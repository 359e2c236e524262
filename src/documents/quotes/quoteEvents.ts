import type { ApolloClient } from '@apollo/client';
import { TradespersonDetailsDocument } from '@/api/generated/TradespersonDetails';
import type { JobTrackingDetails } from '@/api/types';
import { trackEvent } from '@/core/services/analytics';
import { nullify } from '@/core/writes/nullify';
import { findJob } from '../findJob';

type Quote = {
  id: string;
  quoteNumber?: string | null;
  total?: number | null;
  lineItems?: unknown[] | null;
  hasDiscount?: boolean | null;
  discountType?: string | null;
  discountAmount?: number | null;
  jobId?: string | null;
};

/** Tells of a step in a quote's life, and of the job that the engineer came from. */
export async function trackQuote(
  step: 'Quote created' | 'Quote previewed',
  quote: Quote,
  jobId: string | null | undefined,
  client: ApolloClient,
) {
  const job = await findJob(jobId, client);
  trackEvent(step, nullify({ ...describeStart(client, job), ...describeQuote(quote) }));
}

export async function trackQuoteStarted(
  { jobId, selectedScreen }: { jobId?: string; selectedScreen: string },
  client: ApolloClient,
) {
  const job = await findJob(jobId, client);
  const properties = { ...describeStart(client, job), selected_screen_name: selectedScreen };
  trackEvent('Quote creation started', nullify(properties));
}

const describeStart = (client: ApolloClient, job: JobTrackingDetails['job']) => {
  const engineer = client.readQuery({ query: TradespersonDetailsDocument })?.tradesperson;
  return {
    is_company_logo_added: Boolean(engineer?.companyLogoUrl),
    job_id: job?.id,
    is_started_from_job: Boolean(job?.id),
    job_type: job?.type?.name,
    brand: job?.brand?.name,
    selected_screen_name: null,
  };
};

const describeQuote = (quote: Quote) => ({
  quote_id: quote.id,
  quote_number: quote.quoteNumber,
  quote_total_value: quote.total,
  quote_total_currency: 'GBP',
  // Missing while the quote has yet to load.
  count_of_items: quote.lineItems === null ? 0 : quote.lineItems?.length,
  discount_applied: quote.hasDiscount,
  discount_type: quote.discountType,
  discount_value: quote.discountAmount,
  job_id: quote.jobId,
  is_started_from_job: Boolean(quote.jobId),
});
