/*
 * Tests the running sandbox over real HTTP connections: sign-in, state, faults, recorded requests,
 * files and who may reach it. One server serves most tests and is reset before each of them, so a
 * test may change the state freely. Tests that need another `dist` or `host` start a server of
 * their own and close it themselves. Most requests go through `call`; raw sockets and plain axios
 * are used where the path, headers or address matter.
 */
import { Agent } from 'node:http';
import { connect } from 'node:net';
import axios from 'axios';
import { digest } from './credentials';
import { type Sandbox, startSandbox } from './server';

let sandbox: Sandbox;

beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());
beforeEach(() => sandbox.reset());

/**
 * Resolves for every status, 4xx and 5xx included, so tests can compare the status themselves. It
 * rejects only when no complete response arrives, which is what the test of dropped connections
 * waits for.
 */
const call = async (method: string, path: string, data?: unknown) => {
  const headers = { authorization: 'bare-token' };
  const reply = await axios({ url: sandbox.url + path, method, headers, data, validateStatus: () => true });
  return { status: reply.status, body: reply.data };
};

test('signs in with the right password only, and says why with status 200', async () => {
  const grant = { grant_type: 'password', username: 'empresa@saluvia.test' };
  // The password is sent as a digest, not as the text that was typed.
  const wrong = await call('POST', '/api/login', { ...grant, password: digest('saluvia124') });
  const right = await call('POST', '/api/login', { ...grant, password: digest('saluvia123') });

  expect(wrong).toEqual({ status: 200, body: { errorMessage: expect.any(String) } });
  // The middle part of the token holds the claims as base64url JSON. Their `sub` is JSON text
  // again, hence the second parse to get the user's id.
  const claims = JSON.parse(Buffer.from(right.body.access_token.split('.')[1], 'base64url').toString());
  const user = await call('GET', `/api/usuario/getuser?id=${JSON.parse(claims.sub).id}`);
  expect(user.body.dd[0]).toMatchObject({
    em: 'empresa@saluvia.test',
    cp: expect.stringMatching(/^\d{11}$/),
  });
});

test('what a request changes is read by the next one, until the reset', async () => {
  const isBlocked = async () => (await call('GET', '/api/usuario/getuser?id=107')).body.dd[0].st_block;
  expect(await isBlocked()).toBe(1);
  await call('POST', '/apiv2/users/user-block-message', { user_id: '107', st_block: 0, st_accept: 1 });
  expect(await isBlocked()).toBe(0);
  await call('POST', '/_sandbox/reset');
  expect(await isBlocked()).toBe(1);
});

test('answers a request whatever slashes its path has, and records it', async () => {
  const body = { iu: 101, id: 5 };
  // All three are recorded as service "/apiv2" with path "/error": repeated, leading and trailing
  // slashes disappear, and the query is kept apart from the path.
  for (const path of ['/apiv2/error', '/apiv2//error', '//apiv2/error/?a=1']) {
    expect((await call('POST', path, body)).status).toBe(200);
  }
  const request = { service: '/apiv2', method: 'POST', path: '/error', body, authorization: 'bare-token' };
  expect((await call('GET', '/_sandbox/requests')).body).toEqual([
    { ...request, query: {} },
    { ...request, query: {} },
    { ...request, query: { a: '1' } },
  ]);
});

test('makes the given number of requests fail, and breaks connections off', async () => {
  const path = '/userv2/modal-alert-info';
  // The service is named without its slash here and with it further down; both forms must work.
  // With `times: 1` the first call uses the fault up and the second gets the normal answer.
  await call('POST', '/_sandbox/faults', {
    service: 'api',
    path,
    status: 503,
    body: { ms: 'Fora do ar' },
    times: 1,
  });
  expect(await call('GET', `/api${path}`)).toEqual({ status: 503, body: { ms: 'Fora do ar' } });
  expect((await call('GET', `/api${path}`)).status).toBe(200);
  await call('POST', '/_sandbox/faults', { service: '/api', path, drop: true });
  await expect(call('GET', `/api${path}`)).rejects.toThrow();
});

test('serves nothing but the files of the build', async () => {
  const served = await startSandbox({ dist: `${__dirname}/data` });
  const ask = (path: string) =>
    new Promise<string>(resolve => {
      const socket = connect(Number(new URL(served.url).port), 'localhost');
      // An HTTP client would normalise the path.
      socket.write(`GET ${path} HTTP/1.1\r\nhost: localhost\r\nconnection: close\r\n\r\n`);
      let text = '';
      socket.on('data', chunk => (text += chunk)).on('end', () => resolve(text));
    });
  // A file inside the folder must be served first, or the 404s below would prove nothing.
  expect(await ask('/accounts.ts')).toMatch(/^HTTP\/1.1 200/);
  // Files outside the build, also by way of the bundler's folder; a folder; a script of an earlier build.
  for (const path of ['/..%2Fserver.ts', '/_expo/..%2f..%2fserver.ts', '/_expo/..%2f', '/_expo/index-0.js']) {
    expect(await ask(path)).toMatch(/^HTTP\/1.1 404/);
  }
  await served.close();
});

test('lets only pages of this machine read its answers', async () => {
  const readableBy = async (origin: string) =>
    (await axios.get(`${sandbox.url}/_sandbox/requests`, { headers: { origin } })).headers[
      'access-control-allow-origin'
    ];
  // Hot reload serves the application from its own port.
  expect(await readableBy('http://localhost:8091')).toBe('http://localhost:8091');
  // The second origin merely begins like a local one and the third only shares the port, so the
  // whole origin has to match. Browsers send "null" for pages without an origin of their own, such
  // as sandboxed frames.
  for (const origin of [
    'https://example.com',
    'http://localhost.example.com',
    'http://example.com:8091',
    'null',
  ]) {
    expect(await readableBy(origin)).toBeUndefined();
  }
});

test('serves an uploaded web page as a download only', async () => {
  const upload = (filename: string, contentType: string) =>
    call('POST', '/salu/upload-file', {
      filename,
      contentType,
      bucketname: 'documents',
      base64: 'data:;base64,PHNjcmlwdD4=',
    });
  const typeOf = async ({ body }: { body: { urlS3: string } }) =>
    (await axios.get(body.urlS3)).headers['content-type'];
  expect(await typeOf(await upload('receita.pdf', 'application/pdf'))).toBe('application/pdf');
  // None of these types may come back as sent, since a browser could run the file as a page of the
  // sandbox's own origin. The last one begins with an accepted type, so comparing only the start
  // would let it through.
  for (const type of ['text/html', 'image/svg+xml', 'application/pdf, text/html']) {
    expect(await typeOf(await upload('receita', type))).toBe('application/octet-stream');
  }
});

test('a path that cannot be decoded is not found', async () => {
  for (const path of ['/%', '/apiv2/%', '/files/%/a.png']) {
    expect((await call('GET', path)).status).toBe(404);
  }
});

test('answers this machine only, and never shows recorded requests to another', async () => {
  const elsewhere = sandbox.url.replace('localhost', '127.0.0.2');
  await expect(axios.get(elsewhere)).rejects.toThrow();
  const open = await startSandbox({ host: '0.0.0.0' });
  const requests = `${open.url.replace('0.0.0.0', '127.0.0.1')}/_sandbox/requests`;
  await expect(axios.get(requests)).resolves.toMatchObject({ data: [] });
  // Another local address stands in for another machine.
  const httpAgent = new Agent({ localAddress: '127.0.0.2' });
  // The connection now succeeds, but its two ends have different addresses, so the server answers
  // 403. Plain axios, unlike `call`, rejects on that status.
  await expect(axios.get(requests, { httpAgent })).rejects.toThrow();
  await open.close();
});

test('an order moves on by itself, and stays where it was put', async () => {
  const order = sandbox.state.orders.find(({ id }) => id === 5100);
  const read = async () => (await call('GET', '/api/usuario/order?iu=108&id=5100')).body.dd[0];
  // Changes the order in the server's own state, which works because server and test share one
  // process. A missing order is not noticed here but makes the next read fail.
  Object.assign(order ?? {}, { movedAt: Date.now() });
  // `toMatchObject` does not convert types: the first status is expected as the number 0, later
  // ones as text.
  expect(await read()).toMatchObject({ status_id: 0, status_name: '', st_ret: 1 });
  // Moving the time stamp 7 seconds back takes the place of waiting for the order to move on.
  Object.assign(order ?? {}, { movedAt: Date.now() - 7000 });
  expect(await read()).toMatchObject({ status_id: '1', status_st: '1' });

  await call('POST', '/_sandbox/orders', { id: 5100, status_id: '2' });
  expect(await read()).toMatchObject({ status_id: '2', st_ret: 1 });
  expect((await call('DELETE', '/api/user/order', { iu: 108, id: 5100 })).body.ms).toMatch('sucesso');
  // A cancelled order must show up among the finished ones, in first place, and no longer be open
  // to cancelling through `st_ret`.
  const finished = (await call('GET', '/api/usuario/order?iu=108&st=F&tpg=1000')).body.dd;
  expect(finished[0]).toMatchObject({ id: 5100, status_id: '7', st_ret: 0 });
});
