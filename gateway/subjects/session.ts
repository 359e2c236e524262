import { randomUUID } from 'node:crypto';
import { createToken, isExpired, readToken, type Claims } from '../server/tokens';
import type { Store } from '../store';
import { createEngineer, type Engineer } from './accountStore';
import { refusal, type Context, type Subject } from './context';
import { isEmailAddress } from './customers';

const LOGIN_LINK_LIFETIME = 24 * 60 * 60;
const REFRESH_LIFETIME = 30 * LOGIN_LINK_LIFETIME;

export function createLoginLink(
  { id }: Engineer,
  { appUrl, now }: Pick<Context, 'appUrl' | 'now'>,
  lifetimeInSeconds = LOGIN_LINK_LIFETIME,
) {
  const claims = { sub: id, jti: randomUUID(), use: 'login', generation: 0 } as const;
  const token = createToken(claims, now(), lifetimeInSeconds);
  return `${appUrl}/auth?token=${token}`;
}

/** Everybody can ask for these; the other fields need a signed-in engineer. */
export const publicMutations = [
  'authenticateUser',
  'refreshAuthTokens',
  'requestLoginLink',
  'renewLoginLink',
  'registerTradesperson',
];

/** Who sends the request, when the access token still counts. */
export function findSignedIn(accessToken: string, store: Store, now: Date) {
  const claims = readToken(accessToken, 'access');
  if (!claims || isExpired(claims, now) || !isInUse(claims, store)) return undefined;
  return store.engineers.find(({ id }) => id === claims.sub);
}

/**
 * A token can be traded again: the answer with the new pair may have got lost, or the request come late. Of all
 * its pairs only the one that is used first works. If another is used somebody has a copy, and its login ends.
 */
function isInUse({ use, generation, jti, from, login = jti }: Claims, { sessions }: Store) {
  const { generations, heirs, endedLogins } = sessions;
  if (generation < generations[use]) return false;
  if (from && !heirs.has(from)) heirs.set(from, jti);
  if (from && heirs.get(from) !== jti) endedLogins.add(login);
  return !endedLogins.has(login);
}

/** A new login, or the pair that follows another. */
function createTokens(
  engineer: Engineer,
  { store, now }: Context,
  { staff, from }: { staff?: Engineer; from?: Claims } = {},
) {
  const { accessLifetimeInSeconds, generations } = store.sessions;
  const jti = randomUUID();
  const claims = {
    sub: engineer.id,
    ipb: staff?.id,
    jti,
    from: from?.jti,
    // Two devices that open one link are two logins: the later one doesn't end the other.
    login: from?.login ?? jti,
  };
  const ctx = {
    email_address: engineer.emailAddress,
    can_do_private_jobs: '1',
    is_internal_user: engineer.isStaff ? '1' : '0',
    is_being_impersonated: staff ? '1' : '0',
  };
  return {
    accessToken: createToken(
      { ...claims, use: 'access', generation: generations.access, ctx },
      now(),
      accessLifetimeInSeconds,
    ),
    refreshToken: createToken(
      { ...claims, use: 'refresh', generation: generations.refresh },
      now(),
      REFRESH_LIFETIME,
    ),
  };
}

/** Whose login or refresh token this is, if it still counts. */
function checkToken(token: string, use: 'login' | 'refresh', { store, now }: Context) {
  const claims = readToken(token, use);
  const engineer = store.engineers.find(({ id }) => id === claims?.sub);
  if (!claims || !engineer) throw refusal('The token is not valid', { status: 422 });
  if (isExpired(claims, now())) throw refusal('The token has expired', { status: 422 });
  const isSpentLink = use === 'login' && store.sessions.heirs.has(claims.jti);
  if (isSpentLink || !isInUse(claims, store)) {
    throw refusal('The token has been used already', { status: 406 });
  }
  return { engineer, claims };
}

function mailLoginLink(engineer: Engineer, context: Context) {
  context.store.mails.push({
    to: [engineer.emailAddress],
    subject: 'Your Zervio login link',
    text: `Hello ${engineer.fullName}, tap the button to log in.`,
    link: createLoginLink(engineer, context),
    sentAt: context.now().toISOString(),
  });
}

const findByAddress = (emailAddress: string, { store }: Context) =>
  store.engineers.find((each) => each.emailAddress === emailAddress.trim().toLowerCase());

const refuseAddress = (message: string) => refusal(message, { body: { emailAddress: message } });

export default {
  Mutation: {
    authenticateUser(_, { loginToken }: { loginToken: string }, context) {
      const { engineer, claims } = checkToken(loginToken, 'login', context);
      return createTokens(engineer, context, { from: claims });
    },
    refreshAuthTokens(_, { refreshToken }: { refreshToken: string }, context) {
      const { engineer, claims } = checkToken(refreshToken, 'refresh', context);
      const staff = context.store.engineers.find(({ id }) => id === claims.ipb);
      return createTokens(engineer, context, { staff, from: claims });
    },
    requestLoginLink(_, { emailAddress }: { emailAddress: string }, context) {
      const engineer = findByAddress(emailAddress, context);
      if (!engineer) throw refuseAddress('We do not know this email address');
      mailLoginLink(engineer, context);
      return { emailAddress };
    },
    renewLoginLink(_, { userId }: { userId: string }, context) {
      const engineer = context.store.engineers.find(({ id }) => id === userId);
      if (!engineer) throw refusal('Unknown user', { code: 'NOT_FOUND', status: 404 });
      mailLoginLink(engineer, context);
      return { userId };
    },
    registerTradesperson(_, { input }, context) {
      if (!isEmailAddress(input.emailAddress)) throw refuseAddress('Enter a valid email address');
      if (findByAddress(input.emailAddress, context)) {
        throw refuseAddress('This email address already has an account');
      }
      const engineer = createEngineer({
        id: `engineer-${context.store.engineers.length + 1}`,
        fullName: input.fullName,
        companyName: input.companyName,
        emailAddress: input.emailAddress.toLowerCase(),
        createdAt: context.now().toISOString(),
      });
      context.store.engineers.push(engineer);
      mailLoginLink(engineer, context);
      return true;
    },
    impersonateUser(_, { emailAddress }: { emailAddress: string }, context) {
      const staff = context.store.engineers.find(({ id }) => id === context.userId);
      if (!staff?.isStaff) throw refusal('Only for staff', { code: 'FORBIDDEN', status: 403 });
      const engineer = findByAddress(emailAddress, context);
      if (!engineer) throw refuseAddress('We do not know this email address');
      return createTokens(engineer, context, { staff });
    },
  },
} satisfies Subject;
