import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import type { SavedCard } from '../../../types/payment';
import { MyCards } from '../../payment/shared/MyCards';

type Props = {
  open: boolean;
  /** Gets the card that was chosen, and nothing from whoever just leaves: then nothing may be charged. */
  back: (card?: SavedCard) => void;
  /** The choice doesn't become the payment of later purchases. */
  noPersist?: boolean;
};

/** The user's cards over the whole screen, to pay an order with one of them. */
export const CardList = ({ open, back, noPersist }: Props) => (
  <SafeAreaModal
    visible={open}
    animationType="slide"
    onRequestClose={() => back()}
    accessibilityLabel="Formas de pagamento"
  >
    <MyCards back={back} noPersist={noPersist} />
  </SafeAreaModal>
);
