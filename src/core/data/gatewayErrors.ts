import {
  CombinedGraphQLErrors,
  ServerError,
  type ApolloLink,
  type ErrorLike,
} from '@apollo/client';
import { createErrorClass } from '@/device/errors';

/** As the gateway sends it: what it met behind itself stands in `response`. */
export type GatewayError = {
  message: string;
  extensions?: {
    code?: string;
    response?: { status?: number; body?: Record<string, string[] | string> };
  };
};

/** For error reports: the gateway's own words may quote what somebody typed, its codes don't. */
export function describeRefusal({ extensions = {} }: GatewayError) {
  const { code, response } = extensions;
  return [code, response?.status, ...Object.keys(response?.body ?? {})].filter(Boolean).join(' ');
}
CombinedGraphQLErrors.formatMessage = (errors) =>
  `Refused: ${(errors as GatewayError[]).map(describeRefusal).join(', ')}`;

/** The errors of an answer, or of what went wrong: they also come in the body of an HTTP error. */
export function gatewayErrors(failure: unknown): GatewayError[] {
  if (CombinedGraphQLErrors.is(failure)) return failure.errors as GatewayError[];
  if (ServerError.is(failure)) return errorsInBody(failure.bodyText);
  return [...((failure as ApolloLink.Result | undefined)?.errors ?? [])] as GatewayError[];
}

/** One request carries several operations, and its answer is a list. */
function errorsInBody(text: string): GatewayError[] {
  try {
    return [JSON.parse(text)].flat().flatMap((answer) => answer?.errors ?? []);
  } catch {
    return [];
  }
}

export const hasCode = (errors: GatewayError[], code: string) =>
  errors.some(({ extensions }) => extensions?.code === code);

export const hasStatus = (errors: GatewayError[], ...statuses: number[]) =>
  errors.some(({ extensions }) => statuses.includes(extensions?.response?.status ?? 0));

/** The gateway said yes, but to nothing. */
export const EmptyAnswerError = createErrorClass('EmptyAnswerError');

/** Nobody knows yet whether the write worked: its answer got lost. A refusal is an answer, too. */
export const isUnanswered = (error: ErrorLike) =>
  gatewayErrors(error).length === 0 && !(error instanceof EmptyAnswerError);
