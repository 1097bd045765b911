import type { AlertButton } from 'react-native';

/** The number of sign-outs so far. Alerts opened before a sign-out can't be closed from code, but must do nothing. */
let signOuts = 0;

/** From now on, the buttons of all open alerts only close them. */
export function endAlerts() {
  signOuts++;
}

export function untilSignOut(act: AlertButton['onPress'] = () => undefined) {
  const shownAt = signOuts;
  return () => {
    if (shownAt === signOuts) act();
  };
}
