export type Claims = {
  sub: string;
  /** Seconds since 1970. */
  exp: number;
  /** The two tokens of a pair share it. */
  jti: string;
  /** The login link or the pair that was traded for this one, and the first pair of the login. */
  from?: string;
  login?: string;
  use: 'login' | 'access' | 'refresh';
  /** Tokens of an earlier generation than the current one are refused. */
  generation: number;
  /** Texts about the user that the app and its services read. */
  ctx?: Record<string, string>;
  /** The staff member who acts as this engineer. */
  ipb?: string;
};

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

/**
 * An unsigned token. It outlives a restart of the gateway, so that nobody who
 * works on the app is signed out by one.
 */
export function createToken(
  claims: Omit<Claims, 'exp'>,
  now: Date,
  lifetimeInSeconds: number,
): string {
  const exp = Math.floor(now.getTime() / 1000) + lifetimeInSeconds;
  const payload: Claims = { ...claims, exp };
  return `${encode({ alg: 'none', typ: 'JWT' })}.${encode(payload)}.`;
}

/** The claims of a token for this use, also of an expired one. */
export function readToken(token: string, use: Claims['use']): Claims | undefined {
  try {
    const claims: Claims = JSON.parse(
      Buffer.from(token.split('.')[1] ?? '', 'base64url').toString(),
    );
    return claims.use === use ? claims : undefined;
  } catch {
    return undefined;
  }
}

export const isExpired = ({ exp }: Claims, now: Date) => exp * 1000 <= now.getTime();
