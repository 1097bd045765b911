import type { Route } from '../routes';

/** Orders and order messages. */
export const scq: Route[] = [
  [
    'POST',
    '/prescription',
    (state, { body }) => {
      state.prescriptions.push(body);
      return { success: true };
    },
  ],
];
