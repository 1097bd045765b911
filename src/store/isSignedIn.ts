import { store } from '.';

/** Asked when a slow change has ended: what became of it is nothing for the phone's next user. */
export const isSignedIn = (userId: number) => store.getState().user.id === userId;
