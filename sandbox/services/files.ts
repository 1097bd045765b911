import { findDocument } from '../documents';
import { findPicture } from '../pictures';
import { type Handler, Reply, type Route } from '../routes';
import { showRoom } from '../telemedicine';

/** Content types that a browser shows without running scripts. */
const harmless = /^(image\/(png|jpe?g|gif|webp|heic)|application\/pdf)$/;

/** The uploader chooses the content type: anything that could run scripts is served as a download. */
const getUpload: Handler = (state, { path }) => {
  const file = state.files.get(path);
  if (!file) return new Reply(404);
  return new Reply(200, file.content, {
    'content-type': harmless.test(file.contentType) ? file.contentType : 'application/octet-stream',
    'x-content-type-options': 'nosniff',
  });
};

/** Phones show no SVG as a picture, so a drawing requested with another ending is sent as PNG. */
const getFile: Handler = async (_, { path }) => {
  const [, name, ending] = /^\/(.+)\.(\w+)$/.exec(path) ?? [];
  if (ending === 'pdf') {
    const document = findDocument(name);
    return document ? new Reply(200, document, { 'content-type': 'application/pdf' }) : new Reply(404);
  }
  const drawing = name && findPicture(name);
  if (!drawing) return new Reply(404);
  if (ending === 'svg') return new Reply(200, drawing, { 'content-type': 'image/svg+xml' });
  const { default: sharp } = await import('sharp');
  return new Reply(200, await sharp(Buffer.from(drawing)).png().toBuffer(), { 'content-type': 'image/png' });
};

const blog = `<!doctype html><html lang="pt-BR"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Mais saúde</title><style>body{font:17px/1.5 sans-serif;margin:24px;color:#323232}</style>
<h1>Mais saúde</h1><h2>Beba água ao longo do dia</h2><p>Deixe uma garrafa à vista: é o jeito mais simples de lembrar.</p>
<h2>Guarde bem os seus remédios</h2><p>Prefira um lugar seco e longe do sol. O armário do banheiro não é um deles.</p>`;

/** Documents and pictures that the other services' records point to, and uploaded files. */
export const files: Route[] = [
  ['GET', '/uploads/:bucket/:name', getUpload],
  ['GET', '/consultations/:code', showRoom],
  ['GET', '/blog', () => new Reply(200, blog, { 'content-type': 'text/html; charset=utf-8' })],
  ['GET', '/:name', getFile],
  ['GET', '/:folder/:name', getFile],
];
