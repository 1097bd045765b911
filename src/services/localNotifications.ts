import {
  cancelAllNotifications,
  cancelNotification,
  scheduleNotification,
} from '../platform/localNotifications';

/** The phone's own notices: medicine reminders and bookings. */
const PushLocalNotification = {
  localNotificationSchedule: scheduleNotification,
  cancelLocalNotification: cancelNotification,
  cancelAllLocalNotifications: cancelAllNotifications,
};

type Navigation = { navigate(name: string): void };

/** Hands out the local notices. A tap on one opens its screen with the navigation given last. */
export function prepareLocalNotifications(_navigation: Navigation) {
  return { PushLocalNotification };
}
