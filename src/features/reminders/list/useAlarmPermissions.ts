import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { canSetAlarms, checkDrawOverOtherAppsPermission } from '../../../platform/alarmLauncher';

/** The permission that alarms still lack. Checked again when the user returns from the system's settings. */
export function useAlarmPermissions() {
  const [missing, setMissing] = useState<'alarms' | 'drawOver'>();
  useEffect(() => {
    const check = async () => {
      if (!canSetAlarms()) setMissing('alarms');
      else setMissing((await checkDrawOverOtherAppsPermission()) ? undefined : 'drawOver');
    };
    check();
    const subscription = AppState.addEventListener('change', check);
    return () => subscription.remove();
  }, []);
  return missing;
}
