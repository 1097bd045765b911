/*
 * Lays out the first step from what the cart context provides: the lines with their gifts, the
 * button for more items, then the optional parts and the delivery. It holds no state. The two
 * callbacks travel unchanged to the prescription card and the delivery box, so the parent can open
 * those windows from outside.
 */
import { Text, View } from '../../components/uiKit';
import { isOn } from '../../utils/amounts';
import { useNavigation } from '../../utils/useNavigation';
import { PrescriptionCard } from '../prescriptions/shared/PrescriptionCard';
import { AddItemsButton } from './AddItemsButton';
import { useCartContext } from './CartContext';
import { CartItemList } from './CartItemList';
import { CartShareButton } from './CartShareButton';
import { DeliveryPlaceBox } from './shared/DeliveryPlaceBox';

/**
 * True opens the window, false closes it.
 */
type Opener = (open: boolean) => void;

type Props = {
  /** Both are called with the function that opens the window of their block. */
  prescriptionsRef?: (open: Opener) => void;
  /**
   * Required, unlike `prescriptionsRef`, which defaults to a function that does nothing.
   */
  chooseLocation: (open: Opener) => void;
};

/** Step one of the cart: its products, their prescriptions, and the delivery. */
export function FirstScreen({ prescriptionsRef = () => undefined, chooseLocation }: Props) {
  const navigation = useNavigation();
  // `takesPrescriptions` decides whether the prescription card is mounted at all; without it,
  // `prescriptionsRef` is not passed on to any child.
  const { cartData, presentProducts, store, subsidyValue, takesPrescriptions } = useCartContext();
  return (
    <View pt="10px">
      {cartData.length === 0 && (
        <Text center m="20px">
          Seu carrinho está vazio!
        </Text>
      )}
      <CartItemList cartData={cartData} gifts={presentProducts} />
      <AddItemsButton onPress={() => navigation.navigate('Search', { screen: 'UserMyDrugsItems' })} />
      {isOn(store.st_user_admin) && <CartShareButton />}
      {takesPrescriptions && (
        <View m="20px">
          <PrescriptionCard takePrescriptions={prescriptionsRef} subsidyValue={subsidyValue} />
        </View>
      )}
      <DeliveryPlaceBox chooseLocation={chooseLocation} store={store} />
    </View>
  );
}
