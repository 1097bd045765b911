/*
 * Runs the HTTP server that stands in for the application's services and also serves its browser
 * build. `answer` turns each request into a `SandboxRequest`, then hands it to the control paths
 * under "/_sandbox", to the build, or to a route's handler, with any planned fault applied before
 * the reply. Everything a request can change lives in one `Control`, which is also the object
 * `startSandbox` returns, so a test can read and change the same state as the handlers. `send`
 * writes the replies, except for preflights and the build.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { Server as SocketServer } from 'socket.io';
import { WebSocketServer } from 'ws';
import { serveApplication } from './application';
import { Control } from './control';
import { findRoute, Reply, type SandboxRequest } from './routes';
import { services } from './services';
import { seed } from './state';

const largestBody = 20 * 1024 * 1024;

/** Pages that may read responses: on any port of this machine, since hot reload serves the application from its own. */
const ownPages = /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

export type Sandbox = Control & { url: string; close(): Promise<void> };

/**
 * Starts the local services; port 0 takes a free one. `dist` is the browser build served beside them. They answer
 * this machine only, unless `host` names an address at which other machines can reach it.
 */
export async function startSandbox({ port = 0, dist = '', host = '' } = {}): Promise<Sandbox> {
  const control = new Control(seed());
  const server = createServer((request, response) => {
    // Whatever throws while answering, such as a handler or a body that is too large, ends here as
    // a 500. Once headers are out the status can't change, so the response is only ended.
    answer(control, dist, request, response).catch(cause => {
      console.error(cause);
      if (!response.headersSent) response.writeHead(500);
      response.end();
    });
  });
  const sockets = new SocketServer(server, { cors: { origin: ownPages } });
  sockets.on('connection', socket => socket.on('salu-tracking', event => control.events.push(event)));
  // A development build connects here for hot reload, and reloads itself again and again if it is refused.
  const hotReload = new WebSocketServer({ noServer: true });
  // Upgrades for other paths are left to Socket.IO, which listens on the same server.
  server.on('upgrade', (request, socket, head) => {
    if (/^\/(hot|message)$/.test(request.url ?? '')) hotReload.handleUpgrade(request, socket, head, () => {});
  });
  // Waits until the port is open, and rejects if it can't be opened, for example because it is in
  // use. With port 0 the real number is known only afterwards, so the url below has to be built
  // after this.
  await new Promise<void>((resolve, reject) =>
    server.once('error', reject).listen(port, host || '127.0.0.1', resolve),
  );
  return Object.assign(control, {
    url: `http://${host || 'localhost'}:${(server.address() as AddressInfo).port}`,
    // Open connections are cut first, as kept-alive ones could hold up the closing. Closing
    // Socket.IO also closes the HTTP server it is attached to.
    close: async () => {
      server.closeAllConnections();
      await sockets.close();
    },
  });
}

async function answer(control: Control, dist: string, request: IncomingMessage, response: ServerResponse) {
  // Comes before every reply, so that pages can read error responses as well.
  allowOwnPages(request, response);
  if (request.method === 'OPTIONS') return void response.writeHead(204).end();

  const origin = `http://${request.headers.host ?? 'localhost'}`;
  // Leading slashes are reduced to one; otherwise "//apiv2/error" would have an empty first
  // segment and no service would be found.
  const url = new URL(`${origin}/${(request.url ?? '/').replace(/^\/+/, '')}`);
  // Some paths can't be decoded, such as a bare "%".
  if (!isDecodable(url.pathname)) return send(response, origin, new Reply(404, { message: 'Not found' }));
  // The first segment names the service and the rest is its path: "/apiv2//error/" gives "/apiv2"
  // and "//error/", which is tidied to "/error" below.
  const [, service, rest] = /^(\/[^/]*)(.*)$/.exec(url.pathname) ?? ['', '/', ''];
  const read: SandboxRequest = {
    service,
    method: request.method ?? 'GET',
    path: `/${rest.replace(/\/{2,}/g, '/').replace(/^\/|\/$/g, '')}`,
    query: Object.fromEntries(url.searchParams),
    body: await readBody(request),
    authorization: request.headers.authorization ?? null,
    params: {},
    origin,
  };
  // Handled before recording and faults, so control requests neither appear in the record nor use
  // up a fault.
  if (service === '/_sandbox') {
    // Recorded requests hold what users typed and photographed: other machines never get them.
    const isFromHere = request.socket.remoteAddress === request.socket.localAddress;
    return send(response, origin, isFromHere ? answerControl(control, read) : new Reply(403, {}));
  }

  const found = findRoute(services[service] ?? [], read.method, read.path);
  const isNavigation = request.headers.accept?.includes('text/html');
  // An unknown first segment is a path of the application. Under a known service, a browser
  // opening a page gets the application too, while other calls without a route go on and end as a
  // 404.
  if (!services[service] || (!found && isNavigation)) return serveApplication(dist, url.pathname, response);

  // `record` runs now, and the function it returns runs when the response closes, also if the
  // connection is dropped.
  response.once('close', control.record(read));
  const fault = control.takeFault(read);
  const act = () => found?.handler(control.state, { ...read, params: found.params });
  // With a `late` fault the handler has done its work before the failure is reported: the caller
  // sees an error although the state has changed.
  const early = fault?.late ? await act() : undefined;
  // Here the handler runs on a timer of its own, so the change may come after the reply.
  if (fault?.afterMs) setTimeout(act, fault.afterMs);
  if (fault?.delayMs) await wait(fault.delayMs);
  if (fault?.drop) return void request.socket.destroy();
  // A fault that only delays falls through to the normal answer. So `{ delayMs: 500 }` is just
  // slow, `{ delayMs: 500, status: 503 }` is slow and fails, a body without a status is sent with
  // 200, and a fault with neither a delay, a status nor a body gives 500.
  if (fault && (fault.status || fault.body !== undefined || !fault.delayMs)) {
    return send(
      response,
      origin,
      new Reply(fault.status ?? (fault.body === undefined ? 500 : 200), fault.body),
    );
  }
  // Checked after the faults, so a fault can also answer for a path that has no route.
  if (!found) {
    console.warn(`No answer for ${read.method} ${service}${read.path}`);
    return send(response, origin, new Reply(404, { message: 'Not found' }));
  }
  // A result already obtained for a `late` fault is sent as it is, instead of making the change a
  // second time.
  return send(response, origin, early ?? (await act()));
}

function isDecodable(path: string) {
  try {
    decodeURIComponent(path);
    return true;
  } catch {
    return false;
  }
}

function answerControl(control: Control, { method, path, body }: SandboxRequest) {
  switch (`${method} ${path}`) {
    case 'POST /reset':
      control.reset();
      return {};
    case 'GET /requests':
      return control.requests;
    case 'POST /faults':
      control.addFault(body);
      return {};
    case 'POST /orders':
      control.changeOrder(body);
      return {};
    case 'GET /events':
      return control.events;
    default:
      return new Reply(404, { message: 'Not found' });
  }
}

function allowOwnPages({ headers }: IncomingMessage, response: ServerResponse) {
  // Set for refused origins too, because the headers depend on the origin and a cache must not
  // reuse one origin's response for another.
  response.setHeader('vary', 'origin');
  if (!headers.origin || !ownPages.test(headers.origin)) return;
  response.setHeader('access-control-allow-origin', headers.origin);
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE');
  // Allows exactly the headers the preflight asks for.
  response.setHeader('access-control-allow-headers', headers['access-control-request-headers'] ?? '*');
  response.setHeader('access-control-max-age', '600');
}

/**
 * Gives an object for a form, the parsed value for JSON, `{}` for an empty body and the raw text
 * for anything else, so malformed JSON reaches the handler as a string.
 */
async function readBody(request: IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    // Stops while the body is still arriving, before the excess is kept in memory. The query is
    // left out of the message.
    if (size > largestBody) throw new Error(`Body of ${request.url?.split('?')[0]} is larger than 20 MB`);
    chunks.push(chunk);
  }
  // Decoded only once joined, since a character of several bytes may be split between two chunks.
  const text = Buffer.concat(chunks).toString('utf8');
  if (request.headers['content-type']?.includes('x-www-form-urlencoded')) {
    return Object.fromEntries(new URLSearchParams(text));
  }
  try {
    return text ? JSON.parse(text) : {};
  } catch {
    return text;
  }
}

/** Sends a response, with the full address for each file that a record names by path ("/files/…"). */
function send(response: ServerResponse, origin: string, result: unknown) {
  // Handlers may return a bare value, which is sent with status 200; a `Reply` sets its own status
  // and headers.
  const reply = result instanceof Reply ? result : new Reply(200, result);
  const body =
    Buffer.isBuffer(reply.body) || typeof reply.body === 'string'
      ? reply.body
      : JSON.stringify(reply.body, (_, value) =>
          typeof value === 'string' && value.startsWith('/files/') ? origin + value : value,
        );
  response.writeHead(reply.status, reply.headers).end(body);
}
