import { Reply, type Route } from '../routes';

/** Documents and pictures that the other services' records point to, and uploaded files. */
export const files: Route[] = [
  [
    'GET',
    '/uploads/:bucket/:name',
    (state, { path }) => {
      const file = state.files.get(path);
      return file ? new Reply(200, file.content, { 'content-type': file.contentType }) : new Reply(404);
    },
  ],
];
