import { WebPage } from '../../platform/webPage';
import type { ScreenProps } from '../../types/navigation';
import { useInFront } from '../../utils/useInFront';
import { isWebAddress, mayOpen } from './mayOpen';

/** A page of the web. It lives only while the application is in front: a hidden one would play on. */
export function Feeds({ route }: ScreenProps<'Feeds'>) {
  const url = String(route.params?.url ?? '');
  const isInFront = useInFront();
  return isInFront && isWebAddress(url) ? <WebPage url={url} mayOpen={mayOpen} /> : null;
}
