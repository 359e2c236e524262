import type { IncomingMessage, ServerResponse } from 'node:http';
import { createDocument } from '../documents/documents';
import { findSignedIn } from '../subjects/session';
import { findAddresses } from './addresses';
import type { Controls } from './controls';
import { answerWithFaults } from './faults';
import { readForm } from './files';
import { toFlagConfiguration } from './flags';
import { answerGes } from './ges';
import { answerOperations } from './graphql';
import { readBearer, readBody, sendJson } from './http';
import { createFrontPage, createPage } from './pages';
import { createSite } from './site';
import type { World } from './world';

type Call = { request: IncomingMessage; response: ServerResponse; url: URL; rest: string[] };

/** Releases of the app that the update service knows, for the list in the developer tools. */
const RELEASES: [name: string, targets?: string][] = [
  ['Production', '>=1.5.0'],
  ['Staging', '>=1.5.0'],
  ['PR-482', '>=1.4.0'],
  ['PR-517', '>=9.0.0'],
  ['PR-520'],
  ['Old', '1.5.0'],
];

const deployments = RELEASES.map(([name, targets]) => ({
  name,
  key: `key-${name.toLowerCase()}`,
  latest_release: targets ? { target_binary_range: targets } : null,
}));

/** The services by the first part of their path; everything else belongs to the app. */
export function createRoutes(world: World, controls: Controls, dir?: string) {
  const { files, received } = world;
  const site = dir && createSite(dir);

  const services: Record<string, (call: Call) => unknown> = {
    graphql: ({ request, response, url }) => answerOperations(world, url.origin, request, response),

    // The flag service
    'configuration-files': ({ response }) => sendJson(response, toFlagConfiguration(world.flags)),

    // The collector of errors
    async api({ request, response }) {
      received.errors.push(...readErrorEvents((await readBody(request)).toString()));
      sendJson(response, {});
    },

    // The collector of analytics
    async v1({ request, response }) {
      received.analytics.push(...JSON.parse((await readBody(request)).toString()).batch);
      sendJson(response, { success: true });
    },

    async files({ request, response, rest }) {
      if (request.method !== 'POST') return files.send(rest.join('/'), response);
      const form = await readForm(request);
      return answerWithFaults(world.faults, 'Upload', response, async () => ({
        status: await files.receive(form),
      }));
    },

    /** A document's link asks who is there, and leads to an address that is open to everybody. */
    async pdf({ request, response, url, rest: [userId, kind, id] }) {
      if (!id.endsWith('.pdf')) {
        const isOwner =
          findSignedIn(readBearer(request), world.store, world.clock.now())?.id === userId;
        return answerWithFaults(world.faults, 'Pdf', response, () =>
          isOwner ? { status: 302, location: `${url.pathname}.pdf` } : { status: 401 },
        );
      }
      const store = world.storeOf(userId);
      const pdf = createDocument(store, userId, kind, id.replace('.pdf', ''), files.read);
      response.writeHead(pdf ? 200 : 404, { 'content-type': 'application/pdf' }).end(pdf);
    },

    // The address lookup
    pcw({ response, url: { searchParams } }) {
      const [query, category] = ['query', 'pathfilter'].map((key) => searchParams.get(key) ?? '');
      sendJson(response, findAddresses(query, category));
    },

    // The update service
    'v0.1': ({ response }) => sendJson(response, deployments),

    // The product from which customers are imported
    ges: ({ request, response, url }) =>
      answerGes(url.pathname.replace('/ges', ''), world.store, request, response),

    async control({ request, response, rest: [name] }) {
      if (name === 'received') return sendJson(response, received);
      const control: ((...args: any[]) => unknown) | undefined = controls[name as keyof Controls];
      if (!control) return response.writeHead(404).end(`There is no control ${name}`);
      const body = (await readBody(request)).toString();
      sendJson(response, control(...JSON.parse(body || '[]')) ?? null);
    },

    gateway({ response, rest: [page, userId] }) {
      // A login link works once, this one always.
      if (page === 'login') return redirect(response, controls.loginLink());
      if (page === 'terms') {
        const text = '<p>Do good work and be paid for it.</p>';
        return sendPage(response, createPage('Terms and conditions', text));
      }
      if (page === 'quickbooks') {
        controls.linkQuickBooks(userId);
        const back =
          '<p><a href="zervio://home?refetchConfig=true" onclick="window.close()">Back to the app</a></p>';
        return sendPage(response, createPage('QuickBooks is linked', back));
      }
      sendPage(response, createFrontPage(world, controls));
    },
  };

  return (request: IncomingMessage, response: ServerResponse) => {
    const url = new URL(request.url ?? '/', `http://${request.headers.host}`);
    const [service, ...rest] = url.pathname.slice(1).split('/').map(decodeURIComponent);
    if (Object.hasOwn(services, service))
      return services[service]({ request, response, url, rest });
    if (site) return site(url.pathname, request, response);
    if (url.pathname === '/') return redirect(response, '/gateway');
    response.writeHead(404).end();
  };
}

const redirect = (response: ServerResponse, location: string) =>
  response.writeHead(302, { location }).end();

const sendPage = (response: ServerResponse, html: string) =>
  response.setHeader('content-type', 'text/html; charset=utf-8').end(html);

/** An envelope is a line about itself, then two lines for each item: its header and its content. */
function readErrorEvents(envelope: string): Record<string, any>[] {
  const [, ...lines] = envelope.split('\n');
  return lines.flatMap((line, index) => {
    const isHeader = index % 2 === 0 && line !== '';
    return isHeader && JSON.parse(line).type === 'event' ? [JSON.parse(lines[index + 1])] : [];
  });
}
