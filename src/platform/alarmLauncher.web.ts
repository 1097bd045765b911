/** Browsers have no alarms. Dispatching this event from the console simulates one. */
export function onAlarm(listener: () => void) {
  window.addEventListener('APP_OPENED_BY_ALARM', listener);
  return () => window.removeEventListener('APP_OPENED_BY_ALARM', listener);
}

/**
 * A page is never opened by an alarm, so a start here always looks like an ordinary one.
 */
export const getLaunchAlarm = (): string | undefined => undefined;

export function setAlarm(_id: string, _time: number) {}
export function clearAlarm(_id: string) {}
export async function restoreReminders() {}

/**
 * Answers yes although nothing is ever set, so that callers take the path of a granted permission.
 */
export const canSetAlarms = () => true;
export function openAlarmSettings() {}
export const checkDrawOverOtherAppsPermission = async () => true;
export function requestDrawOverOtherAppsPermission() {}

export function playAlarmSound() {}
export function stopAlarmSound() {}
