import type { ApolloClient } from '@apollo/client';
import { DeleteJobSheetAssetsDocument } from '@/api/generated/DeleteJobSheetAssets';
import { RequestCompanyLogoAssetUploadUrlDocument } from '@/api/generated/RequestCompanyLogoAssetUploadUrl';
import { RequestSignatureAssetUploadUrlDocument } from '@/api/generated/RequestSignatureAssetUploadUrl';
import { RequestSignedJobSheetAssetUploadUrlDocument } from '@/api/generated/RequestSignedJobSheetAssetUploadUrl';
import { now } from '@/device/clock';
import { createErrorClass } from '@/device/errors';
import { fetchInTime } from '@/device/fetchInTime';
import type { ImageFile } from '@/device/images';
import { localFiles } from '@/device/localFiles';
import { randomUUID } from '@/device/randomUUID';

type Client = Pick<ApolloClient, 'mutate'>;

/** Where the store takes a file, and where it can be read afterwards. */
type Target = { uploadUrl: string; destinationUrl: string; signedFields: Record<string, string> };

type Kind = {
  /** The file's name in the store. An equal name replaces what the store has under it. */
  toKey(ending: string, ownerId: string): string;
  request(client: Client, key: string, ownerId: string): Promise<Target | null | undefined>;
};

/** What the app stores as a picture. The owner is the job sheet or certificate that it belongs to. */
const kinds = {
  /** Photos in certificates and in one-page job sheets have no owner. */
  photo: { toKey: (ending) => randomUUID() + ending, request: requestForJobSheet },
  jobSheetSignature: { toKey: (_, id) => toSignatureKey('jobsheet', id), request: forSignature },
  certificateSignature: { toKey: (_, id) => toSignatureKey('record', id), request: forSignature },
  ownSignature: { toKey: () => 'signature.png', request: forSignature },
  companyLogo: { toKey: (ending) => `company-logo${ending}`, request: forLogo },
} satisfies Record<string, Kind>;

export type UploadKind = keyof typeof kinds;

const PictureRefusedError = createErrorClass('PictureRefusedError');

/** Why a form can't be saved, if that is for one of its pictures. */
export const findPictureProblem = (error: unknown) =>
  error instanceof PictureRefusedError
    ? 'A photo or signature was refused. Delete it, or try again later'
    : undefined;

/** On a bad connection a photo takes its time. */
const GIVE_UP_AFTER_MS = 120_000;

/**
 * Stores a picture and resolves to its address. Whatever goes wrong on the way rejects; the picture
 * can then be sent again.
 */
export async function uploadImage(
  client: Client,
  kind: UploadKind,
  image: ImageFile,
  ownerId = '',
): Promise<string> {
  const { toKey, request }: Kind = kinds[kind];
  const target = await request(client, toKey(endingOf(image.name), ownerId), ownerId);
  if (!target) throw new Error('Failed to fetch signed URL');

  const form = new FormData();
  for (const [name, value] of Object.entries(target.signedFields)) form.append(name, value);
  form.append('content-type', image.type);
  // The last one: the store reads nothing after it.
  form.append('file', await localFiles.toFormPart(image));

  const { ok, status } = await fetchInTime(
    target.uploadUrl,
    { method: 'POST', body: form },
    GIVE_UP_AFTER_MS,
  );
  if (!ok) {
    // A store that is merely busy takes it later.
    const Failure = status < 500 ? PictureRefusedError : Error;
    throw new Failure(`Failed to upload photo: ${status}`);
  }
  return target.destinationUrl;
}

/** ".jpg", or nothing: a key with other characters would not be found again. */
const endingOf = (name: string) => /\.[a-z\d]+$/i.exec(name)?.[0] ?? '';

const toSignatureKey = (paper: string, id: string) =>
  id
    ? `${paper}-${id}-receiver-signature.png`
    : `${paper}-receiver-signature-${now().toISOString()}.png`;

async function requestForJobSheet(client: Client, key: string, jobSheetId: string) {
  const { data } = await client.mutate({
    mutation: RequestSignedJobSheetAssetUploadUrlDocument,
    variables: { jobSheetId, key },
  });
  return data?.requestSignedJobSheetAssetUploadURL;
}

async function forSignature(client: Client, key: string) {
  const { data } = await client.mutate({
    mutation: RequestSignatureAssetUploadUrlDocument,
    variables: { key },
  });
  return data?.requestSignatureAssetUploadURL;
}

async function forLogo(client: Client, key: string) {
  const { data } = await client.mutate({
    mutation: RequestCompanyLogoAssetUploadUrlDocument,
    variables: { key },
  });
  return data?.requestCompanyLogoAssetUploadURL;
}

/** Deletes a job sheet's photos from the store, by the addresses that their uploads resolved to. */
export async function deletePhotos(client: Client, jobSheetId: string, addresses: string[]) {
  if (addresses.length === 0) return;
  const keys = addresses.map((address) => address.slice(address.lastIndexOf('/') + 1));
  await client.mutate({
    mutation: DeleteJobSheetAssetsDocument,
    variables: { jobSheetId, keys },
  });
}

/** What has been sent or is on its way, whoever asked for it. */
const uploads = new WeakMap<ImageFile, Promise<string>>();
const addresses = new WeakMap<ImageFile, string>();

/** Stores a picture of a report, once. After a failure it can be sent again. */
export function sendPicture(client: Client, kind: UploadKind, picture: ImageFile, ownerId = '') {
  const upload = uploads.get(picture) ?? uploadImage(client, kind, picture, ownerId);
  uploads.set(picture, upload);
  upload.then(
    (address) => addresses.set(picture, address),
    () => uploads.delete(picture),
  );
  return upload;
}

/** What so far is only on this phone: a photo, or a customer's signature. */
type OwnPictures = { picture?: ImageFile; drawing?: ImageFile };

const findPictures = (value: unknown): [UploadKind, ImageFile][] => {
  if (!value || typeof value !== 'object') return [];
  const { picture, drawing } = value as OwnPictures;
  if (picture) return [['photo', picture]];
  if (drawing) return [['jobSheetSignature', drawing]];
  return Object.values(value).flatMap(findPictures);
};

/** A report's values with the addresses of those pictures that are stored by now. */
export function withAddresses<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.map(withAddresses) as Value;
  if (!value || typeof value !== 'object') return value;

  const { picture, drawing, ...values } = value as OwnPictures & Record<string, unknown>;
  const own = picture ?? drawing;
  if (own) return addresses.has(own) ? ({ ...values, url: addresses.get(own) } as Value) : value;
  return Object.fromEntries(
    Object.entries(values).map(([name, each]) => [name, withAddresses(each)]),
  ) as Value;
}

/** The same, once all of them are stored. */
export async function withSentPictures<Value>(client: Client, value: Value): Promise<Value> {
  await Promise.all(
    findPictures(value).map(([kind, picture]) => sendPicture(client, kind, picture)),
  );
  return withAddresses(value);
}
