import type { ErrorLike } from '@apollo/client';
import type { JobDetailsInput } from '@/api/types';
import { gatewayErrors } from '@/core/data/gatewayErrors';
import type { FormValues } from '@/report/fields/form';

/** What was filled in, without the blanks that a phone's keyboard leaves at the end. */
export function toJobDetails(values: FormValues): JobDetailsInput {
  const filled = Object.entries(values)
    .map(([name, value]) => [name, String(value ?? '').trim()])
    .filter(([, text]) => text);
  return Object.fromEntries(filled);
}

type Refusal = {
  emailAddress?: string | string[];
  phoneNumbers?: { label?: string; errors?: { phoneNumber?: string[] } }[];
};

/** Which fields the gateway refused, and why. */
export function findFieldErrors(error: ErrorLike): Record<string, string> {
  const body = gatewayErrors(error)[0]?.extensions?.response?.body as Refusal | undefined;
  const found: Record<string, string> = {};
  if (body?.emailAddress) found.emailAddress = [body.emailAddress].flat()[0];
  for (const { label, errors } of body?.phoneNumbers ?? []) {
    if (!errors) continue;
    found[label === 'mobile' ? 'mobileNumber' : 'landlineNumber'] = errors.phoneNumber?.[0] ?? '';
  }
  return found;
}
