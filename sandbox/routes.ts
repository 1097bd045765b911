import type { State } from './state';

/** What a handler sees of a request. Values in `body` keep their JSON types; form fields are texts. */
export type SandboxRequest = {
  /** Path prefix, for example "/api". */
  service: string;
  method: string;
  /** Path behind the prefix: one leading "/", no query, no trailing "/". */
  path: string;
  query: Record<string, string>;
  // Nothing checks the bodies: each handler knows what the application sends it.
  // biome-ignore lint/suspicious/noExplicitAny: see above
  body: any;
  authorization: string | null;
  /** Parts of the path that the route names with ":". */
  params: Record<string, string>;
  /** Address under which the caller reached this server, for replies that hold addresses. */
  origin: string;
};

/** A response that isn't JSON with status 200. */
export class Reply {
  constructor(
    readonly status: number,
    readonly body: unknown = {},
    readonly headers: Record<string, string> = { 'content-type': 'application/json; charset=utf-8' },
  ) {}
}

/** Reads and changes the state; returns the body of the reply, or a `Reply`. */
export type Handler = (state: State, request: SandboxRequest) => unknown;

/** One row per request. In a path, ":name" matches one part and ":name?" an optional one. */
export type Route = [method: string, path: string, handler: Handler];

/** Response format of the oldest service. */
export const done = (dd: unknown = null, ms = '') => ({ st: 0, ms, dd });
export const refused = (ms: string) => ({ st: 1, ms, dd: null });

/** Response format of the newer services. */
export const success = (data: unknown = {}, title = '', description = '') => ({
  success: true,
  data,
  message: { title, description },
});
export const failure = (description: string, title = 'Saluvia') => ({
  success: false,
  data: null,
  message: { title, description },
});

const compiled = new WeakMap<Route, RegExp>();

function pattern(route: Route): RegExp {
  let found = compiled.get(route);
  if (!found) {
    const source = route[1].replace(/\/:(\w+)(\?)?/g, (_, name, optional) =>
      optional ? `(?:/(?<${name}>[^/]*))?` : `/(?<${name}>[^/]+)`,
    );
    found = new RegExp(`^${source}$`);
    compiled.set(route, found);
  }
  return found;
}

export function findRoute(routes: Route[], method: string, path: string) {
  for (const route of routes) {
    const match = route[0] === method ? pattern(route).exec(path) : null;
    if (match) {
      const params = Object.entries(match.groups ?? {}).map(([name, value]) => [
        name,
        decodeURIComponent(value ?? ''),
      ]);
      return { handler: route[2], params: Object.fromEntries(params) as Record<string, string> };
    }
  }
  return null;
}
