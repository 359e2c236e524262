import { makeVar, type DocumentNode } from '@apollo/client';

/** The queries that are answered from sample data while the product tour runs. */
export const mockQueryStore = makeVar<ReadonlyMap<DocumentNode, true>>(new Map());
