import * as Notifications from 'expo-notifications';

/** A message of the marketplace's push service. `data` says what to open. */
export type PushMessage = {
  notification: { title: string; body: string };
  data: Record<string, unknown>;
};

/** Local notices come through the same listeners; only a push message was triggered from outside. */
function toMessage({ request }: Notifications.Notification): PushMessage | null {
  const trigger = request.trigger as Partial<Notifications.PushNotificationTrigger> | null;
  if (trigger?.type !== 'push') return null;
  const { title, body, data } = request.content;
  // An iPhone's messages, and those that Android showed by itself, have their data in the trigger, not in the
  // content.
  return {
    notification: { title: title ?? '', body: body ?? '' },
    data: { ...trigger.remoteMessage?.data, ...trigger.payload, ...data },
  };
}

/** The device's address for push messages. */
export async function getDeviceToken(): Promise<string | null> {
  return (await Notifications.getDevicePushTokenAsync()).data;
}

export const hasPushPermission = async () => (await Notifications.getPermissionsAsync()).granted;
export const requestPushPermission = async () => (await Notifications.requestPermissionsAsync()).granted;

/** Messages that arrive while the application is in front; the system doesn't show those. */
export function onMessage(listener: (message: PushMessage) => void) {
  const subscription = Notifications.addNotificationReceivedListener(notification => {
    const message = toMessage(notification);
    if (message) listener(message);
  });
  return () => subscription.remove();
}

/** Taps on messages while the application is in the background. */
export function onMessageOpened(listener: (message: PushMessage) => void) {
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
    const message = toMessage(notification);
    if (!message) return;
    // Otherwise `getLaunchMessage` would return this message after the next sign-in.
    Notifications.clearLastNotificationResponse();
    listener(message);
  });
  return () => subscription.remove();
}

/** The message whose tap started the application; it is handed out once. */
export async function getLaunchMessage(): Promise<PushMessage | null> {
  const response = Notifications.getLastNotificationResponse();
  const message = response && toMessage(response.notification);
  if (message) Notifications.clearLastNotificationResponse();
  return message;
}
