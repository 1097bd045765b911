/*
 * Turns a press on a product card into a lookup of the product and then a change of screen.
 * `useOpenProduct` runs the callback only with a non-empty result, for the latest request and
 * while the screen is in front, so the navigation here repeats none of these checks. The screen
 * that receives the parameters gets the loaded details together with the card's own tags and sale
 * flag.
 */
import { useAppSelector } from '../../../store';
import { isOn } from '../../../utils/amounts';
import { openInTab } from '../../../utils/openInTab';
import { useNavigation } from '../../../utils/useNavigation';
import { type CardProduct, productId } from './productCardRules';
import { sectionOf } from './sectionOf';
import { useOpenProduct } from './useOpenProduct';

/** Opens the page of a card's product, with the price of the partner that the card shows. */
export function useCardPress(item: CardProduct, partnerId: number | null | undefined, atHome = false) {
  const navigation = useNavigation();
  const placePartner = useAppSelector(state => state.persistedCart.delivery?.pid);
  // For a partner without a section, `sectionOf` gives -1 and the lookup yields undefined;
  // `request_type_id` then falls back to 0, or to undefined at home.
  const section = useAppSelector(({ cart }) => cart.sections[sectionOf(cart, partnerId)]);
  const { isLoading, open } = useOpenProduct();
  const isForSale = isOn(item.st_compra);

  const press = () =>
    open(productId(item), isForSale ? (partnerId ?? placePartner) : 0, medicine => {
      const params = {
        tags: item.tags,
        medicine,
        fromProm: item.st_compra,
        partner_id: isForSale ? placePartner : 0,
        request_type_id: section?.request_type_id ?? (atHome ? undefined : 0),
      };
      // Away from home, `replace` swaps out the current screen, so going back skips it.
      if (atHome) openInTab(navigation, 'Search', 'Description', params);
      else navigation.replace('Description', params);
    });
  return { isLoading, press };
}
