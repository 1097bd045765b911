import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import type { SavedCard } from '../../../types/payment';
import { MyCards } from '../../payment/shared/MyCards';

type Props = {
  open: boolean;
  /** Called with the chosen card, or without one if the user closes the list: then nothing may be charged. */
  back: (card?: SavedCard) => void;
  /** True if the chosen card must not become the cart's payment. */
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
