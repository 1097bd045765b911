import { createReadStream, existsSync, statSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';

const contentTypes: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
};

/** Serves the browser build's files, and its first page for any other address except a missing script's. */
export function serveApplication(dist: string, pathname: string, response: ServerResponse) {
  const root = resolve(dist);
  const asked = join(root, decodeURIComponent(pathname));
  const isFile = asked.startsWith(root + sep) && existsSync(asked) && statSync(asked).isFile();
  const isBundled = pathname.startsWith('/_expo/');
  const file = isFile ? asked : join(root, 'index.html');
  if (!dist || (isBundled && !isFile) || !existsSync(file)) {
    response
      .writeHead(404, { 'content-type': 'text/plain; charset=utf-8' })
      .end('There is no browser build here.');
    return;
  }
  response.writeHead(200, {
    'content-type': contentTypes[extname(file)] ?? 'application/octet-stream',
    // Bundled files can be cached for good: each change gives them a new name, except in a development build.
    'cache-control':
      isBundled && !existsSync(join(root, 'development')) ? 'max-age=31536000, immutable' : 'no-cache',
  });
  // A new build may replace the file while it is read.
  createReadStream(file)
    .on('error', () => response.destroy())
    .pipe(response);
}
