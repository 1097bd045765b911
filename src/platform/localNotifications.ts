import * as Notifications from 'expo-notifications';

export type LocalNotification = {
  /** Also the key by which the notice is cancelled. */
  id: string;
  date: Date;
  title: string;
  message: string;
  payload: Record<string, unknown>;
};

const CHANNEL = 'saluvia';

// A reminder is shown over the open application too; push messages are answered by the application itself.
Notifications.setNotificationHandler({
  handleNotification: async ({ request }) => {
    const isLocal = (request.trigger as { type?: string } | null)?.type !== 'push';
    return {
      shouldShowBanner: isLocal,
      shouldShowList: isLocal,
      shouldPlaySound: isLocal,
      shouldSetBadge: false,
    };
  },
});

/** Schedules a notice; one of the same id that still waits is replaced. */
export async function scheduleNotification({ id, date, title, message, payload }: LocalNotification) {
  await Notifications.setNotificationChannelAsync(CHANNEL, {
    name: 'Lembretes',
    importance: Notifications.AndroidImportance.HIGH,
    lockscreenVisibility: Notifications.AndroidNotificationVisibility.PUBLIC,
  });
  await Notifications.scheduleNotificationAsync({
    identifier: id,
    content: { title, body: message, data: payload, sound: true, color: '#02c0a6' },
    trigger: { type: Notifications.SchedulableTriggerInputTypes.DATE, date, channelId: CHANNEL },
  });
}

export async function cancelNotification(id: string) {
  await Notifications.cancelScheduledNotificationAsync(id);
  await Notifications.dismissNotificationAsync(id);
}

export async function cancelAllNotifications() {
  await Notifications.cancelAllScheduledNotificationsAsync();
  await Notifications.dismissAllNotificationsAsync();
}
