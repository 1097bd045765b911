import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { canSetAlarms, checkDrawOverOtherAppsPermission } from '../../../platform/alarmLauncher';

/** The permission that alarms still lack. It is given in the system's settings, from where the user comes back. */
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
