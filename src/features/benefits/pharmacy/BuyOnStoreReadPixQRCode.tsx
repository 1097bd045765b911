/*
 * Lets the camera read a pharmacy's Pix code, and replaces the reader with a loading screen while
 * `loading` is set, so no further code is read meanwhile.
 */
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { busyText } from '../../../services/changes';
import type { ScreenProps } from '../../../types/navigation';
import { QRCode } from './QRCode';
import { usePixReader } from './usePixReader';

export function BuyOnStoreReadPixQRCode(props: ScreenProps<'BuyOnStoreReadPixQRCode'>) {
  const { loading, phase, ...reader } = usePixReader(props);
  if (loading) return <LoadingScreen message={busyText(phase)} />;
  return <QRCode title="Leia o QR Code do PIX" {...reader} />;
}
