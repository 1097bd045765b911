import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import type { ScreenProps } from '../../../types/navigation';
import { QRCode } from './QRCode';
import { usePixReader } from './usePixReader';

export function BuyOnStoreReadPixQRCode(props: ScreenProps<'BuyOnStoreReadPixQRCode'>) {
  const { loading, ...reader } = usePixReader(props);
  if (loading) return <LoadingScreen />;
  return <QRCode title="Leia o QR Code do PIX" {...reader} />;
}
