export { AuthProvider, useAuth } from './AuthProvider';
export { useCancelImpersonation, useImpersonate } from './impersonation';
export type { AuthUser } from './user';
