import type { PushMessage } from './pushMessaging';

export type { PushMessage };

/** The push service knows phones only: in a browser no message ever comes. */
const none = (_listener: (message: PushMessage) => void) => () => {};

export const getDeviceToken = async (): Promise<string | null> => null;
export const hasPushPermission = async () => true;
export const requestPushPermission = async () => true;
export const onMessage = none;
export const onMessageOpened = none;
export const getLaunchMessage = async (): Promise<PushMessage | null> => null;
