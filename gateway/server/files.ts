import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { refusal } from '../subjects/context';
import { readBody } from './http';

type StoredFile = { type: string; content: Buffer };

/** React Native's types hide those of Node, whose forms can be read. */
type Form = Map<string, string | Blob>;

/** The files that the sample data refers to. */
const samples = new Map(
  ['logo.png', 'photo.jpg', 'signature.png'].map((name): [string, StoredFile] => {
    const content = readFileSync(new URL(`pictures/${name}`, import.meta.url));
    const type = name.endsWith('.jpg') ? 'image/jpeg' : 'image/png';
    return [`sample/${name}`, { type, content }];
  }),
);

/** The form of an upload; none when it did not arrive whole. */
export async function readForm(request: IncomingMessage): Promise<Form | undefined> {
  try {
    const { 'content-type': type = '' } = request.headers;
    const body = new Response(new Uint8Array(await readBody(request)), {
      headers: { 'content-type': type },
    });
    return (await body.formData()) as unknown as Form;
  } catch {
    return undefined;
  }
}

/** The file store behind signed uploads. Only a key that was handed out can be written. */
export function createFileStore() {
  const files = new Map<string, StoredFile>();
  const signatures = new Map<string, string>();
  const read = (key: string) => files.get(key) ?? samples.get(key);

  return {
    read,
    uploadTarget(name: string, url: (path: string) => string) {
      if (!/^[\w.:-]+$/.test(name)) throw refusal(`${name} can't be the name of a file`);
      // A new picture under an old name must not show the old one from a cache.
      const key = `${randomUUID()}/${name}`;
      const signature = randomUUID();
      signatures.set(key, signature);
      return {
        uploadUrl: url('/files'),
        destinationUrl: url(`/files/${key}`),
        signedFields: { key, signature },
      };
    },
    /** Stores a picture, and answers with the HTTP status. */
    async receive(form: Form | undefined) {
      const file = form?.get('file');
      // As in the real store, nothing after the file is read.
      if (!(file instanceof Blob) || !file.size || [...form!.keys()].at(-1) !== 'file') return 400;
      const [key, signature, type] = ['key', 'signature', 'content-type'].map((name) =>
        String(form!.get(name)),
      );
      if (signatures.get(key) !== signature || !/^image\/[\w.+-]+$/.test(type)) return 403;
      files.set(key, { type, content: Buffer.from(await file.arrayBuffer()) });
      return 204;
    },
    /** The app knows a file by the last part of its address. */
    remove(names: string[]) {
      for (const key of files.keys()) if (names.includes(key.split('/')[1])) files.delete(key);
    },
    send(key: string, response: ServerResponse) {
      const file = read(key);
      if (!file) return response.writeHead(404).end();
      response.writeHead(200, { 'content-type': file.type }).end(file.content);
    },
  };
}
