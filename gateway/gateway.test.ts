import * as configcat from '@configcat/sdk';
import { setTimeout as wait } from 'node:timers/promises';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { startGateway, type Gateway } from '.';
import { signIn } from './signIn';

let gateway: Gateway;

beforeAll(async () => {
  gateway = await startGateway();
});
beforeEach(() => gateway.reset());
afterAll(() => gateway.close());

const details = { query: 'query TradespersonDetails { tradesperson { fullName } }' };
const terms = { query: 'query AppConfiguration { configuration { TERMS_AND_CONDITIONS { id } } }' };
const saveBank = {
  query: `mutation SetProfile($updates: ProfileInput!) {
    setProfile(updates: $updates) { tradesperson { id } }
  }`,
  variables: { updates: { bankAccountName: 'Sam' } },
};
const login = (loginToken: string) => ({
  query: `mutation authenticateUser($loginToken: String!) {
    authenticateUser(loginToken: $loginToken) { accessToken refreshToken }
  }`,
  variables: { loginToken },
});
const refresh = (refreshToken?: string) => ({
  query: `mutation RefreshAuthTokens($refreshToken: String!) {
    refreshAuthTokens(refreshToken: $refreshToken) { accessToken refreshToken }
  }`,
  variables: { refreshToken },
});

const post = (body: object, accessToken?: string, signal?: AbortSignal) =>
  fetch(`${gateway.url}/graphql`, {
    method: 'POST',
    signal,
    headers: accessToken ? { authorization: `Bearer ${accessToken}` } : {},
    body: JSON.stringify(body),
  });
const ask = async (body: object, accessToken?: string) => (await post(body, accessToken)).json();

test('an expired access token is refused until a refresh', async () => {
  const { accessToken, refreshToken } = await signIn(gateway);
  gateway.expireAccessTokens();
  const refused = await ask(details, accessToken);
  expect(refused.errors[0].extensions.code).toBe('UNAUTHENTICATED');

  const { data } = await ask(refresh(refreshToken));
  const answer = await ask(details, data.refreshAuthTokens.accessToken);
  expect(answer.data.tradesperson.fullName).toBe('Sam Hartley');
});

/**
 * "a>b" trades a's token for the pair b. Then b is used: "b+" works, "b-" doesn't. Whoever has a copy of a token
 * is X.
 */
test.each([
  ['answers get lost', 'link>a link>b b+ b>c b>d d+ d>e e+'],
  ['requests come late', 'link>a a+ link>b a+ a>c c+ a>d c+ c>e a>f e+'],
  ['a pair is kept, but the app ends before it is used', 'link>a a+ a>b b>c c+ a>d c>e e+'],
  ['two devices open a link', 'link>a a+ link>b b- a+ a>c c+'],
  ['they open it at the same time', 'link>a link>b b+ a- a>c c- b+ b>d d+'],
  ['an old token was copied', 'link>a a+ a>b b+ a>X X- b- b>c c-'],
  ['it is traded on and on', 'link>a a+ a>b b+ a>X X>X X- b-'],
  ['the thief is quicker', 'link>a a+ a>X X+ X>X X+ a>b b- X- X>X X-'],
])('%s: %s', async (_, steps) => {
  const other = await signIn(gateway);
  const isSignedIn = async (accessToken?: string) => !(await ask(details, accessToken)).errors;
  const loginToken = new URL(gateway.loginLink()).searchParams.get('token')!;
  const pairs: Partial<Record<string, typeof other>> = {};
  for (const step of steps.split(' ')) {
    const [name, traded] = step.split(/\W/);
    const pair = pairs[name];
    if (traded) {
      const { data } = await ask(name === 'link' ? login(loginToken) : refresh(pair?.refreshToken));
      pairs[traded] = data?.authenticateUser ?? data?.refreshAuthTokens;
    } else {
      expect(name + ((await isSignedIn(pair?.accessToken)) ? '+' : '-')).toBe(step);
    }
  }
  expect(await isSignedIn(other.accessToken)).toBe(true);
});

test.each([
  ['used', undefined, 406],
  ['expired', -1, 422],
])('a login link that is %s cannot sign in', async (_, lifetime, status) => {
  const open = login(new URL(gateway.loginLink(undefined, lifetime)).searchParams.get('token')!);
  const { data } = await ask(open);
  await ask(details, data?.authenticateUser.accessToken);
  expect((await ask(open)).errors[0].extensions.response.status).toBe(status);
});

test('an unknown address is refused with a message for it', async () => {
  const { errors } = await ask({
    query: 'mutation { requestLoginLink(emailAddress: "who@example.com") { emailAddress } }',
  });
  expect(errors[0].extensions.response).toEqual({
    status: 400,
    body: { emailAddress: expect.any(String) },
  });
});

test('a refused operation leaves the others of its batch alone', async () => {
  const { accessToken } = await signIn(gateway);
  gateway.refuse('SetProfile', { responseStatus: 500, times: 1 });

  const batch = await ask([details, saveBank], accessToken);
  expect(batch[0].data.tradesperson.fullName).toBe('Sam Hartley');
  expect(batch[1].errors[0].extensions.response.status).toBe(500);
  expect(gateway.store.engineers[0].bankAccountName).toBe('Hartley Heating');

  expect((await ask(saveBank, accessToken)).errors).toBeUndefined();
});

test('a failing connection hits the whole request', async () => {
  const { accessToken } = await signIn(gateway);
  gateway.refuse('TradespersonDetails', { status: 503, times: 1 });
  expect((await post([details, saveBank], accessToken)).status).toBe(503);
  expect(gateway.store.engineers[0].bankAccountName).toBe('Hartley Heating');

  gateway.drop('SetProfile');
  await expect(ask(saveBank, accessToken)).rejects.toThrow();
  expect(gateway.store.engineers[0].bankAccountName).toBe('Sam');
});

test('a write that hangs until its caller gives up is never done', async () => {
  const { accessToken } = await signIn(gateway);
  gateway.delay('SetProfile', 400);
  await expect(post(saveBank, accessToken, AbortSignal.timeout(200))).rejects.toThrow();
  await wait(400);
  expect(gateway.store.engineers[0].bankAccountName).toBe('Hartley Heating');
});

test('new terms hold everything else back until they are accepted', async () => {
  const { accessToken } = await signIn(gateway);
  gateway.publishTerms();
  expect((await ask(saveBank, accessToken)).errors[0].extensions.response.status).toBe(403);

  const { data } = await ask(terms, accessToken);
  await ask(
    {
      query: `mutation GiveConsent($consent: [Consent!]!) {
        giveConsent(consent: $consent) { tradesperson { id } }
      }`,
      variables: { consent: [{ id: data.configuration.TERMS_AND_CONDITIONS.id, type: 'TERMS' }] },
    },
    accessToken,
  );
  expect((await ask(saveBank, accessToken)).errors).toBeUndefined();
});

test('a new engineer finds no work of others', async () => {
  const work = { query: '{ tradesperson { customers { id } jobStats { total } } }' };
  const { accessToken } = await signIn(gateway, 'nina@okaforplumbing.example');
  const { data } = await ask(work, accessToken);
  expect(data.tradesperson).toEqual({ customers: [], jobStats: { total: 0 } });

  const sam = await ask(work, (await signIn(gateway)).accessToken);
  expect(sam.data.tradesperson.jobStats.total).toBeGreaterThan(100);
});

test("the flag service's own client reads the flags", async () => {
  const client = configcat.getClient('configcat-proxy/test', configcat.PollingMode.ManualPoll, {
    baseUrl: gateway.url,
  });
  await client.forceRefreshAsync();
  expect(await client.getValueAsync('newModal', false)).toBe(true);

  gateway.setFlags({ newModal: false });
  await client.forceRefreshAsync();
  expect(await client.getValueAsync('newModal', true)).toBe(false);
  client.dispose();
});

const requestUpload = {
  query: `mutation {
    requestSignedJobSheetAssetUploadURL(jobSheetId: "", key: "7f3a.jpg") {
      uploadUrl
      destinationUrl
      signedFields
    }
  }`,
};

test('a picture is stored where the gateway has signed for it, until it is deleted', async () => {
  const { accessToken } = await signIn(gateway);
  const { data } = await ask(requestUpload, accessToken);
  const { uploadUrl, destinationUrl, signedFields } = data.requestSignedJobSheetAssetUploadURL;
  const upload = async (fields: Record<string, string> = {}) => {
    const form = new FormData();
    const all = { ...signedFields, 'content-type': 'image/jpeg', ...fields };
    for (const [name, value] of Object.entries<string>(all)) form.append(name, value);
    form.append('file', new Blob(['ink']), 'photo.jpg');
    return (await fetch(uploadUrl, { method: 'POST', body: form })).status;
  };
  expect(await upload({ key: 'guessed.jpg' })).toBe(403);
  expect(await upload({ signature: 'guessed' })).toBe(403);
  expect(await upload({ 'content-type': 'image/' })).toBe(403);
  gateway.refuse('Upload', { status: 503, times: 1 });
  expect(await upload()).toBe(503);
  expect((await fetch(destinationUrl)).status).toBe(404);

  gateway.drop('Upload');
  await expect(upload()).rejects.toThrow();
  const file = await fetch(destinationUrl);
  expect(file.headers.get('content-type')).toBe('image/jpeg');
  expect(await file.text()).toBe('ink');

  await ask(
    {
      query:
        'mutation { deleteJobSheetAssets(jobSheetId: "", keys: ["7f3a.jpg"]) { deletedKeys } }',
    },
    accessToken,
  );
  expect((await fetch(destinationUrl)).status).toBe(404);
});

test("a document's link asks for the token, those in mails don't", async () => {
  const { accessToken } = await signIn(gateway);
  const invoice = gateway.store.invoices.find(({ partner }) => partner.slug === 'private')!;
  invoice.discountType = null;
  invoice.lineItems = Array.from({ length: 60 }, (_, index) => ({
    id: `${index}`,
    description: `Valve (${index})`,
    amount: 10,
    quantity: 2,
  }));
  const { data } = await ask(
    { query: `mutation { generateInvoicePdf(id: "${invoice.id}") { invoiceUrl } }` },
    accessToken,
  );
  const { invoiceUrl } = data.generateInvoicePdf;
  expect((await fetch(invoiceUrl)).status).toBe(401);
  const headers = { authorization: `Bearer ${accessToken}` };
  const shown = await fetch(invoiceUrl, { headers });
  expect(shown.redirected).toBe(true);

  const mail = {
    attachments: [{ type: 'invoices', attachmentId: invoice.id }],
    contactList: [gateway.store.customers[0].contact.id],
    emailBody: 'Hello Priya',
  };
  await ask(
    {
      query: 'mutation ($mail: EmailAttachmentsInput!) { sendAttachmentsAsEmail(input: $mail) }',
      variables: { mail },
    },
    accessToken,
  );
  const { to, text } = gateway.store.mails.at(-1)!;
  expect([to, text]).toEqual([['priya.nair@example.com'], `Hello Priya\n${shown.url}`]);
  const pdf = await (await fetch(shown.url)).text();
  for (const words of ['Valve \\(59\\)', '1,200.00', 'page 3 of 3']) expect(pdf).toContain(words);
});

test("the other product's export has awkward names, behind a sign-in", async () => {
  const open = (path: string, options: RequestInit = {}) =>
    fetch(`${gateway.url}/ges${path}`, options);
  expect((await open('/export/properties')).url).toBe(`${gateway.url}/ges/sign-in`);

  const signedIn = await open('/sign-in', { method: 'POST', redirect: 'manual' });
  const headers = { cookie: signedIn.headers.get('set-cookie')! };
  const page = await (await open('/export/properties', { headers })).text();
  expect(page).toContain('Smith &#38; Sons');
  const csv = await (await open('/export/customers.csv', { headers })).text();
  expect(csv).toContain('"Dwayne ""Sparky""",Jones,"Hall, Birch and Co.",');
});
