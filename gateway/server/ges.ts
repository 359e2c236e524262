import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Store } from '../store';
import { createPage, escape } from './pages';

const quote = (text: string) => (/[",\n]/.test(text) ? `"${text.replaceAll('"', '""')}"` : text);

const toCsv = (rows: Record<string, string>[]) =>
  [Object.keys(rows[0] ?? {}), ...rows.map((row) => Object.values(row))]
    .map((cells) => cells.map(quote).join(','))
    .join('\n');

const SIGN_IN = `<form method="post">
  <p><label>Email <input name="email" type="email" required></label></p>
  <p><label>Password <input name="password" type="password" required></label></p>
  <button>Sign in</button>
</form>`;

/** As on an Android phone: a download begins, and the home page follows. */
const DOWNLOAD = `<p>Your export is being downloaded.</p><script>
  location.href = 'customers.csv';
  setTimeout(() => (location.href = '../'), 1500);
</script>`;

/** A page in a frame can't be read from outside: it tells its address and text by itself. */
const TELL = `<script>addEventListener('load', () => {
  if (parent !== window) parent.postMessage({ url: location.href, data: document.body.innerText }, '*');
})</script>`;

/**
 * Another product for engineers, from which customers are imported: its home
 * page "/ges/", and its export "/ges/export/properties" behind a sign-in that
 * takes every password.
 */
export function answerGes(
  path: string,
  { gesCustomers }: Store,
  request: IncomingMessage,
  response: ServerResponse,
) {
  const redirect = (location: string) => response.writeHead(302, { location }).end();
  const show = (title: string, content: string) =>
    response
      .setHeader('content-type', 'text/html; charset=utf-8')
      .end(createPage(title, content).replace('<style>', `${TELL}<style>`));

  if (path === '') return redirect('/ges/');
  if (path === '/') {
    return show('Gas Engineer Software', '<a href="export/properties">Export customers</a>');
  }
  if (path === '/sign-in') {
    if (request.method !== 'POST') return show('Sign in', SIGN_IN);
    response.setHeader('set-cookie', 'ges=signed-in; Path=/ges');
    return redirect('/ges/export/properties');
  }
  if (!request.headers.cookie?.includes('ges=signed-in')) return redirect('/ges/sign-in');
  if (path === '/export/customers.csv') {
    response.setHeader('content-disposition', 'attachment; filename="customers.csv"');
    return response.setHeader('content-type', 'text/csv; charset=utf-8').end(toCsv(gesCustomers));
  }
  if (path !== '/export/properties') return response.writeHead(404).end();
  if (request.headers['user-agent']?.includes('Android')) return show('Export', DOWNLOAD);
  // The page's text is the export, and nothing else.
  response
    .setHeader('content-type', 'text/html; charset=utf-8')
    .end(
      `<!doctype html><head>${TELL}</head><body><pre>${escape(toCsv(gesCustomers))}</pre></body>`,
    );
}
