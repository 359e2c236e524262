import { jwtDecode } from 'jwt-decode';

/** Whom a login link is for, and whether it has run out. Throws where that can't be read. */
export function readLoginToken(token: string, now: Date) {
  const { sub = '', exp } = decode(token);
  return { userId: sub, isExpired: Boolean(exp && exp * 1000 < now.getTime()) };
}

function decode(token: string) {
  try {
    return jwtDecode(token);
  } catch {
    // The decoder's own error quotes the token, and this one is reported.
    throw new Error('Not a login token');
  }
}
