import { jwtDecode } from 'jwt-decode';

/** Whom a login link is for, and whether it has run out. Throws where that can't be read. */
export function readLoginToken(token: string, now: Date) {
  const { sub = '', exp } = jwtDecode(token);
  return { userId: sub, isExpired: Boolean(exp && exp * 1000 < now.getTime()) };
}
