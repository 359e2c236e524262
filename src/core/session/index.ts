export { AuthProvider, useAuth } from './AuthProvider';
export { useCancelImpersonation, useImpersonate } from './impersonation';
export { useCanDoPrivateJobs } from './useCanDoPrivateJobs';
export type { AuthUser } from './user';
