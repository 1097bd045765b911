/*
 * Routes searches to their modules and takes in uploads, which it keeps in the state for the files
 * service to hand out.
 */
import { homeProducts } from '../home';
import { type Handler, Reply, type Route } from '../routes';
import { genericProducts, listSearches, relatedProducts, searchProducts, suggestNames } from '../search';

const upload: Handler = (state, { body, origin }) => {
  const [, data] = /^data:[^,]*;base64,(.+)$/s.exec(String(body.base64)) ?? [];
  if (!data || !body.filename) return new Reply(400, { message: 'Arquivo vazio' });
  // Encoding keeps each name within one path segment: "a/b.png" becomes "a%2Fb.png". The path is
  // also the key, so a second upload of the same name replaces the first.
  const path = `/uploads/${encodeURIComponent(body.bucketname)}/${encodeURIComponent(body.filename)}`;
  state.files.set(path, { content: Buffer.from(data, 'base64'), contentType: String(body.contentType) });
  return { urlS3: `${origin}/files${path}` };
};

/** Search and uploads. */
export const salu: Route[] = [
  ['POST', '/upload-file', upload],
  ['POST', '/home-info', homeProducts],
  ['POST', '/products-search', searchProducts],
  ['POST', '/history-search', listSearches],
  ['POST', '/relateds-search', relatedProducts],
  ['POST', '/relateds-generics', genericProducts],
  ['POST', '/products-names-v2', suggestNames],
];
