/*
 * Keeps the listeners for a browser's messages in two sets, one for messages in front and one for
 * taps; only the development helper calls them. Permission is reported as given, yet there is
 * neither a token nor a launch message.
 */
import type { PushMessage } from './pushMessaging';

export type { PushMessage };

type Listener = (message: PushMessage) => void;
const inFront = new Set<Listener>();
const tapped = new Set<Listener>();

// The push service knows phones only. In a development build, `receivePush` in the console simulates a message.
if (__DEV__) {
  const receivePush = (message: PushMessage, isTapped = false) => {
    for (const listener of isTapped ? tapped : inFront) listener(message);
  };
  Object.assign(window, { receivePush });
}

const listenTo = (listeners: Set<Listener>) => (listener: Listener) => {
  listeners.add(listener);
  // `void` drops the boolean that `delete` returns.
  return () => void listeners.delete(listener);
};

export const getDeviceToken = async (): Promise<string | null> => null;
export const hasPushPermission = async () => true;
export const requestPushPermission = async () => true;
export const onMessage = listenTo(inFront);
export const onMessageOpened = listenTo(tapped);
export const getLaunchMessage = async (): Promise<PushMessage | null> => null;
