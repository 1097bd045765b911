import { NativeEventEmitter, NativeModules } from 'react-native';

const { AppLauncher } = NativeModules;

/** Calls `listener` for each medicine alarm that goes off while the application runs. */
export function onAlarm(listener: () => void) {
  // iOS shows a notice instead, and has no such module.
  if (!AppLauncher) return () => {};
  const subscription = new NativeEventEmitter(AppLauncher).addListener('APP_OPENED_BY_ALARM', listener);
  return () => subscription.remove();
}

/** Sets the alarm of a dose; `time` in milliseconds. */
export function setAlarm(id: string, time: number) {
  AppLauncher?.setAlarm(id, Math.trunc(time), false);
}
