import { useAppSelector } from '../../../store';
import { isOn } from '../../../utils/amounts';
import { openInTab } from '../../../utils/openInTab';
import { useNavigation } from '../../../utils/useNavigation';
import { getId } from './openProduct';
import { type CardProduct, productId } from './productCardRules';

/** Opens the page of a card's product; a product that can't be loaded leaves the user where they are. */
export function useCardPress(item: CardProduct, atHome = false) {
  const navigation = useNavigation();
  const placePartner = useAppSelector(state => state.persistedCart.delivery?.pid);
  const section = useAppSelector(({ cart }) => cart.sections[atHome ? 0 : cart.sectionIndex]);
  const isForSale = isOn(item.st_compra);

  return async () => {
    const partner = isForSale ? (section?.partner_id ?? placePartner) : 0;
    const medicine = (await getId(productId(item), 'HistoricSearch', partner)).data?.dd;
    if (!medicine?.length) return console.log('The product could not be loaded', productId(item));
    const params = {
      tags: item.tags,
      medicine,
      fromProm: item.st_compra,
      partner_id: isForSale ? placePartner : 0,
      request_type_id: section?.request_type_id ?? (atHome ? undefined : 0),
    };
    if (atHome) openInTab(navigation, 'Search', 'Description', params);
    else navigation.replace('Description', params);
  };
}
