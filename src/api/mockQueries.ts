import { makeVar } from '@apollo/client';

/** The queries, by name, that are answered from sample data while the product tour runs. */
export const mockQueryStore = makeVar<ReadonlySet<string>>(new Set());
