import { Animation } from '../../../components/Animation';
import { StatusHeader } from '../../../components/headers/StatusHeader';
import { images } from '../../../components/images';

const Picture = () => <Animation source={images.payment_failed} style={{ width: 70, height: 70 }} />;

/** Says which payment failed, and how to go on. */
export const PaymentFailedHeader = (texts: { title: string; description: string }) => (
  <StatusHeader Image={Picture} {...texts} />
);
