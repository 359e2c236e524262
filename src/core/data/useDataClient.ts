import { useApolloClient } from '@apollo/client/react';
import type { DataClient } from './client';

/** The signed-in user's client. Once it `isStopped` the session has ended, and the sign-in page says so. */
export const useDataClient = () => useApolloClient() as DataClient;
