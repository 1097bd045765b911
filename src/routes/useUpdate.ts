import { useEffect, useState } from 'react';
import { installUpdate, restartApp } from '../platform/updates';

/** Looks for newer code once. That code runs after a restart, which the user is asked for. */
export function useUpdate() {
  const [openUpdateMessage, setOpenUpdateMessage] = useState(false);
  useEffect(() => {
    // Without network, or with a service that fails, the application runs on as it is.
    installUpdate().then(setOpenUpdateMessage, () => undefined);
  }, []);
  return { openUpdateMessage, onPressRestart: restartApp };
}
