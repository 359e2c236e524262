import { existsSync, readFileSync, statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
};

/** Serves the exported app as a web server would: compressed, and for ever where a name holds a hash. */
export function createSite(dir: string) {
  const compressed = new Map<string, Buffer>();

  return (path: string, request: IncomingMessage, response: ServerResponse) => {
    // Every path that is no file belongs to the app's own navigation.
    let file = join(dir, normalize(decodeURIComponent(path)));
    if (!existsSync(file) || statSync(file).isDirectory()) file = join(dir, 'index.html');

    response.setHeader('content-type', types[extname(file)] ?? 'application/octet-stream');
    const isHashed = /[.-][0-9a-f]{20,}\./.test(file);
    response.setHeader(
      'cache-control',
      isHashed ? 'public, max-age=31536000, immutable' : 'no-cache',
    );

    const acceptsGzip = String(request.headers['accept-encoding']).includes('gzip');
    if (!acceptsGzip || /\.(png|jpg)$/.test(file)) return response.end(readFileSync(file));
    if (!compressed.has(file)) compressed.set(file, gzipSync(readFileSync(file)));
    response.setHeader('content-encoding', 'gzip').end(compressed.get(file));
  };
}
