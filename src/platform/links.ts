import { Linking } from 'react-native';

/** The link that started the application, if one did. */
export const getLaunchLink = (): Promise<string | null | undefined> => Linking.getInitialURL();

/** Links opened while the application runs. */
export function onLink(listener: (address: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
