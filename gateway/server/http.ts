import type { IncomingMessage, ServerResponse } from 'node:http';
import { gunzipSync } from 'node:zlib';

export async function readBody(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  const body = Buffer.concat(chunks);
  return request.headers['content-encoding'] === 'gzip' ? gunzipSync(body) : body;
}

export const readBearer = ({ headers }: IncomingMessage) =>
  (headers.authorization ?? '').replace('Bearer ', '');

export function sendJson(response: ServerResponse, value: unknown, status = 200) {
  response.writeHead(status, { 'content-type': 'application/json' }).end(JSON.stringify(value));
}

/**
 * Ends the connection without an answer. A browser would send the request again
 * by itself if it got nothing at all, so it gets headers that nobody can read.
 */
export function breakOff({ socket }: ServerResponse) {
  const lengths = 'content-length: 1\r\ncontent-length: 2\r\n';
  socket?.end(`HTTP/1.1 200 OK\r\n${lengths}\r\n`);
}

/** The app's development server has another address than the gateway. */
export function allowOtherOrigins(request: IncomingMessage, response: ServerResponse) {
  response.setHeader('access-control-allow-origin', '*');
  response.setHeader('access-control-allow-methods', '*');
  // The flag service's client reads them.
  response.setHeader('access-control-expose-headers', 'ETag, CF-RAY');
  // "*" would leave out the authorization header.
  const headers = request.headers['access-control-request-headers'];
  if (headers) response.setHeader('access-control-allow-headers', headers);
  response.setHeader('access-control-max-age', '7200');
}
