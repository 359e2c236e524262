import type { Gateway } from '.';

const exchange = `mutation authenticateUser($loginToken: String!) {
  authenticateUser(loginToken: $loginToken) { accessToken refreshToken }
}`;

/** Opens a login link as the app does, for tests that talk to the gateway directly. */
export async function signIn(
  { url, loginLink }: Gateway,
  emailAddress?: string,
): Promise<{ accessToken: string; refreshToken: string }> {
  const loginToken = new URL(loginLink(emailAddress)).searchParams.get('token');
  const response = await fetch(`${url}/graphql`, {
    method: 'POST',
    body: JSON.stringify({ query: exchange, variables: { loginToken } }),
  });
  return (await response.json()).data.authenticateUser;
}
