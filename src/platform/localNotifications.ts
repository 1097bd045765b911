import * as Notifications from 'expo-notifications';
import { platformName } from './device';

export type LocalNotification = {
  /** Also the key by which the notice is cancelled. */
  id: string;
  date: Date;
  title: string;
  message: string;
  payload: Record<string, unknown>;
  /** Whether it reminds of a dose: it then comes on time, if the phone allows that, and stays until it is tapped. */
  isDose?: boolean;
};

/** A notice that was tapped; in a browser also one that comes due while the page is open. */
export type OpenedNotice = Pick<LocalNotification, 'title' | 'message' | 'payload'> & { isTapped: boolean };

const CHANNEL = 'saluvia';

// Reminders show even while the application is open; push messages don't, since the application handles them itself.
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

/** Schedules a notice, replacing a pending one with the same id. */
export async function scheduleNotification(notice: LocalNotification) {
  const { id, date, title, message, payload, isDose = false } = notice;
  if (platformName === 'android') {
    await Notifications.setNotificationChannelAsync(CHANNEL, {
      name: 'Lembretes',
      importance: Notifications.AndroidImportance.HIGH,
      lockscreenVisibility: Notifications.AndroidNotificationVisibility.PUBLIC,
      vibrationPattern: [0, 3000],
    });
  }
  await Notifications.scheduleNotificationAsync({
    identifier: id,
    content: { title, body: message, data: payload, sound: true, color: '#02c0a6', sticky: isDose },
    trigger: {
      type: Notifications.SchedulableTriggerInputTypes.DATE,
      date,
      channelId: CHANNEL,
      // To save the battery, some phones hold back all notices but those of an alarm clock.
      delivery: isDose ? 'alarmClock' : 'bestEffort',
    },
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

/** Calls `listener` for each tapped notice, also for the one that started the application. */
export function onNoticeOpened(listener: (notice: OpenedNotice) => void) {
  // The system may report the tap that started the application twice.
  let last: string | undefined;
  const open = ({ notification: { request, date } }: Notifications.NotificationResponse) => {
    const trigger = request.trigger as { type?: string } | null;
    // The date alone isn't enough: notices of two medicines may show in the same millisecond.
    const notice = `${request.identifier} ${date}`;
    if (trigger?.type === 'push' || notice === last) return;
    last = notice;
    Notifications.clearLastNotificationResponse();
    const { title, body, data } = request.content;
    listener({ title: title ?? '', message: body ?? '', payload: { ...data }, isTapped: true });
  };
  const launch = Notifications.getLastNotificationResponse();
  if (launch) open(launch);
  const subscription = Notifications.addNotificationResponseReceivedListener(open);
  return () => subscription.remove();
}
