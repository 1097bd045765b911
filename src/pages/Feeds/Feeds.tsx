import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { openAddress } from '../../platform/openAddress';
import { WebPage } from '../../platform/webPage';
import type { ScreenProps } from '../../types/navigation';

const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** Pages stay in the view; a conversation opens in WhatsApp. Nothing else may leave the application from here. */
export function mayOpen(address: string): boolean {
  if (/^whatsapp:/i.test(address)) openAddress(address);
  return isWebAddress(address) || address === 'about:blank';
}

/** A page of the web. It lives only while the application is in front: a hidden one would play on. */
export function Feeds({ route }: ScreenProps<'Feeds'>) {
  const url = String(route.params?.url ?? '');
  const [isInFront, setInFront] = useState(true);
  useEffect(() => {
    const listening = AppState.addEventListener('change', state => setInFront(state === 'active'));
    return () => listening.remove();
  }, []);
  return isInFront && isWebAddress(url) ? <WebPage url={url} mayOpen={mayOpen} /> : null;
}
