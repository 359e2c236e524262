import { useAuth } from './AuthProvider';

/** Whether the engineer may also do jobs of their own, beside the partners'. */
export function useCanDoPrivateJobs() {
  const { isAuthenticated, user } = useAuth();
  return isAuthenticated && user?.context.can_do_private_jobs === '1';
}
