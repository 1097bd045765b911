import { StyleSheet } from 'react-native';
import { appTheme } from '../../components/theme';
import { LoadingAbsolute, Text, TouchableOpacity } from '../../components/uiKit';
import { showAlert } from '../../platform/alert';
import { shareContent } from '../../platform/shareContent';
import { shareCart } from '../../services/cart';
import { useOneAtATime } from '../../utils/useOneAtATime';
import { useCartContext } from './CartContext';

const invitation =
  'Faça seu pedido na Saluvia e economize até 90% na compra de medicamentos e produtos de saúde.';

/** Shares a link that fills the receiver's cart with the same products. */
export function CartShareButton() {
  const { cartData, deliveryType, sections, sectionIndex } = useCartContext();
  const [isBusy, run] = useOneAtATime();

  const share = async () => {
    try {
      const link = await shareCart(
        cartData,
        deliveryType?.partner_id,
        sections[sectionIndex]?.request_type_id,
      );
      // The text already has a link: " " keeps `shareContent` from adding the application's.
      if (link) await shareContent(`${invitation}\n\n${link}\n`, ' ');
      else showAlert('Saluvia', 'Ocorreu um erro ao realizar o compartilhamento do carrinho.');
    } catch {
      // Without a connection nothing is shared, and the user can press the button again.
    }
  };

  return (
    <TouchableOpacity
      disabled={isBusy}
      onPress={() => run(share)}
      style={[styles.button, isBusy && { opacity: 0.6 }]}
    >
      <Text bold center color={appTheme.electricBlue}>
        Compartilhar carrinho
      </Text>
      {isBusy && <LoadingAbsolute />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 50,
    justifyContent: 'center',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: appTheme.gray,
  },
});
