import { jwtDecode } from 'jwt-decode';

export type AuthUser = {
  userId: string;
  /** What the gateway tells about the user, such as `can_do_private_jobs`: "1" means yes. */
  context: Record<string, string>;
  /** `ipb` is there during an impersonation: the id of the staff member behind it. */
  extraClaims: Record<string, unknown>;
};

const READ_ELSEWHERE = ['iss', 'sub', 'exp', 'nbf', 'iat', 'jti', 'ctx'];

/** The user whom an access token stands for. Whether it is still valid, the gateway decides. */
export function decodeUser(accessToken: string): AuthUser | undefined {
  const claims = jwtDecode<Record<string, any>>(accessToken);
  if (!claims.sub) return undefined;
  const extra = Object.entries(claims).filter(([name]) => !READ_ELSEWHERE.includes(name));
  return { userId: claims.sub, context: claims.ctx ?? {}, extraClaims: Object.fromEntries(extra) };
}
