import type { ErrorLike } from '@apollo/client';

/** Which errors a guard answers to: a refused request, an answer that could not be read, or any. */
export type ErrorFilter = 'all' | 'apollo' | 'parse' | ((error: ErrorLike) => boolean);

const isParseError = (error: ErrorLike) => error.name === 'ParseQueryError';

const filters = {
  all: () => true,
  apollo: (error: ErrorLike) => !isParseError(error),
  parse: isParseError,
};

export function filterError(error: ErrorLike | undefined, filter: ErrorFilter) {
  const answers = typeof filter === 'function' ? filter : filters[filter];
  return error && answers(error) ? error : undefined;
}
