import { requireOptionalNativeModule } from 'expo';

type Event = 'APP_OPENED_BY_ALARM';

/** The application's own modules, in `modules/alarms`. Only Android has them: iOS shows the notice alone. */
type AppLauncher = {
  setAlarm(id: string, time: number): void;
  clearAlarm(id: string): void;
  restoreReminders(): Promise<void>;
  getLaunchAlarm(): string | null;
  canSetAlarms(): boolean;
  openAlarmSettings(): void;
  addListener(event: Event, listener: () => void): { remove(): void };
};
type DrawOverOtherApps = { checkPermission(): Promise<boolean>; requestPermission(): void };
type AlarmSoundManager = { playAlarmSound(): void; stopAlarmSound(): void };

const launcher = requireOptionalNativeModule<AppLauncher>('AppLauncher');
const drawOver = requireOptionalNativeModule<DrawOverOtherApps>('DrawOverOtherApps');
const sound = requireOptionalNativeModule<AlarmSoundManager>('AlarmSoundManager');

/** Calls `listener` for each medicine alarm that goes off while the application runs. */
export function onAlarm(listener: () => void) {
  const subscription = launcher?.addListener('APP_OPENED_BY_ALARM', listener);
  return () => subscription?.remove();
}

/** The id of the alarm that started the application, if one did. */
export const getLaunchAlarm = () => launcher?.getLaunchAlarm() ?? undefined;

/** Sets the alarm of a dose, replacing one with the same id; `time` in milliseconds. */
export const setAlarm = (id: string, time: number) => launcher?.setAlarm(id, Math.trunc(time));
export const clearAlarm = (id: string) => launcher?.clearAlarm(id);

/** Sets all pending alarms and notices again: Android forgets them when the application is force-stopped. */
export async function restoreReminders() {
  try {
    await launcher?.restoreReminders();
  } catch (cause) {
    console.log('restoreReminders', cause);
  }
}

/** Whether the system lets the application ring at an exact time. */
export const canSetAlarms = () => launcher?.canSetAlarms() ?? true;
export const openAlarmSettings = () => launcher?.openAlarmSettings();

/** Whether the alarm may show over other applications; a failed check counts as a no. */
export async function checkDrawOverOtherAppsPermission(): Promise<boolean> {
  try {
    return (await drawOver?.checkPermission()) ?? true;
  } catch (cause) {
    console.log('checkDrawOverOtherAppsPermission', cause);
    return false;
  }
}
export const requestDrawOverOtherAppsPermission = () => drawOver?.requestPermission();

export function playAlarmSound() {
  try {
    sound?.playAlarmSound();
  } catch (cause) {
    // A phone may have no alarm sound: the alarm's screen still shows, and can be closed.
    console.log('playAlarmSound', cause);
  }
}
export const stopAlarmSound = () => sound?.stopAlarmSound();
