import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { readBody } from './http';

type StoredFile = { type: string; content: Buffer };

/** The files that the sample data refers to. */
const samples = ['logo.png', 'photo.jpg', 'signature.png'].map((name): [string, StoredFile] => {
  const content = readFileSync(new URL(`pictures/${name}`, import.meta.url));
  return [`sample/${name}`, { type: name.endsWith('.jpg') ? 'image/jpeg' : 'image/png', content }];
});

/** The file store behind signed uploads. Only a key that was handed out can be written. */
export function createFileStore() {
  const files = new Map<string, StoredFile | 'awaited'>(samples);

  return {
    uploadTarget(name: string, url: (path: string) => string) {
      // A new picture under an old name must not show the old one from a cache.
      const key = `${randomUUID()}/${name}`;
      files.set(key, 'awaited');
      return {
        uploadUrl: url('/files'),
        destinationUrl: url(`/files/${key}`),
        signedFields: { key },
      };
    },
    async receive(request: IncomingMessage, response: ServerResponse) {
      const { 'content-type': type = '' } = request.headers;
      const body = new Response(new Uint8Array(await readBody(request)), {
        headers: { 'content-type': type },
      });
      // React Native's types hide those of Node, whose forms can be read.
      const form = (await body.formData()) as unknown as Map<string, string | Blob>;
      const key = String(form.get('key'));
      const file = form.get('file');
      if (!files.has(key)) return response.writeHead(403).end();
      if (!(file instanceof Blob)) return response.writeHead(400).end();
      const content = Buffer.from(await file.arrayBuffer());
      files.set(key, { type: String(form.get('content-type') ?? file.type), content });
      response.writeHead(204).end();
    },
    send(key: string, response: ServerResponse) {
      const file = files.get(key);
      if (!file || file === 'awaited') return response.writeHead(404).end();
      response.writeHead(200, { 'content-type': file.type }).end(file.content);
    },
  };
}
