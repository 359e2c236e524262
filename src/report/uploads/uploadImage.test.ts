import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startGateway, type Gateway } from '../../../gateway';
import { signIn } from '../../../gateway/signIn';
import { deletePhotos, uploadImage, type UploadKind } from './uploadImage';

let gateway: Gateway;
let client: ApolloClient;

beforeAll(async () => {
  gateway = await startGateway();
  gateway.setDay('2026-03-11T09:00:00Z');
  const { accessToken } = await signIn(gateway);
  const headers = { authorization: `Bearer ${accessToken}` };
  const link = new HttpLink({ uri: `${gateway.url}/graphql`, headers });
  client = new ApolloClient({ link, cache: new InMemoryCache() });
});
afterAll(() => gateway.close());

const photo = { uri: 'data:image/jpeg;base64,aW5r', type: 'image/jpeg', name: 'image.jpg' };
const drawing = { uri: 'data:image/png;base64,aW5r', type: 'image/png', name: 'image.png' };

const UUID = '[\\da-f]{8}(-[\\da-f]{4}){3}-[\\da-f]{12}';
const TIME = '\\d{4}-\\d\\d-\\d\\dT\\d\\d:\\d\\d:\\d\\d\\.\\d{3}Z';

test.each<[UploadKind, string | undefined, typeof photo, string]>([
  ['photo', 'sheet-1', photo, `${UUID}\\.jpg`],
  ['photo', undefined, { ...photo, name: 'my.photos/new' }, UUID],
  ['jobSheetSignature', 'sheet-1', drawing, 'jobsheet-sheet-1-receiver-signature\\.png'],
  ['jobSheetSignature', undefined, drawing, `jobsheet-receiver-signature-${TIME}\\.png`],
  ['certificateSignature', 'c-1', drawing, 'record-c-1-receiver-signature\\.png'],
  ['ownSignature', undefined, drawing, 'signature\\.png'],
  ['companyLogo', undefined, drawing, 'company-logo\\.png'],
])('a %s of %s is stored under its key, with its type', async (kind, ownerId, image, key) => {
  const address = await uploadImage(client, kind, image, ownerId);
  expect(address).toMatch(new RegExp(`/${key}$`));

  const stored = await fetch(address);
  expect(stored.headers.get('content-type')).toBe(image.type);
  expect(await stored.text()).toBe('ink');
});

test('a picture that was not stored is a failure, and can be sent again', async () => {
  gateway.refuse('Upload', { status: 403, times: 1 });
  await expect(uploadImage(client, 'photo', photo)).rejects.toThrow('Failed to upload photo: 403');
  gateway.refuse('RequestSignedJobSheetAssetUploadURL', { times: 1 });
  await expect(uploadImage(client, 'photo', photo)).rejects.toThrow();
  gateway.drop('Upload');
  await expect(uploadImage(client, 'photo', photo)).rejects.toThrow();

  expect(await uploadImage(client, 'photo', photo)).toContain('/files/');
});

test('a deleted photo is gone from the store, its neighbour stays', async () => {
  const [first, second] = [
    await uploadImage(client, 'photo', photo, 'sheet-1'),
    await uploadImage(client, 'photo', photo, 'sheet-1'),
  ];
  await deletePhotos(client, 'sheet-1', [first]);
  expect([(await fetch(first)).status, (await fetch(second)).status]).toEqual([404, 200]);
});
