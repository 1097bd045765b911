import { WebPage } from '../../platform/webPage';
import type { ScreenProps } from '../../types/navigation';
import { useInFront } from '../../utils/useInFront';
import { isWebAddress, mayOpen } from './mayOpen';

/** A web page. It is removed while the application is in the background, because its sound would continue there. */
export function Feeds({ route }: ScreenProps<'Feeds'>) {
  const url = String(route.params?.url ?? '');
  const isInFront = useInFront();
  return isInFront && isWebAddress(url) ? <WebPage url={url} mayOpen={mayOpen} /> : null;
}
