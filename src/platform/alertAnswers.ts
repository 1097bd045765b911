import type { AlertButton } from 'react-native';

/** Alerts that still stand when their user signs out: a phone can't take them away. */
let signOuts = 0;

/** From now on their buttons only close them. */
export function endAlerts() {
  signOuts++;
}

export function untilSignOut(act: AlertButton['onPress'] = () => undefined) {
  const shownAt = signOuts;
  return () => {
    if (shownAt === signOuts) act();
  };
}
