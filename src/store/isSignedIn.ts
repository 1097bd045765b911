import { showAlert } from '../platform/alert';
import { store } from '.';

/** Asked when a slow change has ended: what became of it is nothing for the phone's next user. */
export const isSignedIn = (userId: number) => store.getState().user.id === userId;

/** Shows alerts to whoever is signed in now, and to nobody after them. */
export function alertsForUser(): typeof showAlert {
  const { id } = store.getState().user;
  return (...alert) => {
    if (isSignedIn(id)) showAlert(...alert);
  };
}
